import type { CommonPowerSyncDatabase } from '@powersync/common';
import { debug } from '@/core/debug/debug';
import { promptsJsonSchema, userPromptsColumns, userPromptsSchema } from '@/core/sync/columnDescriptors';
import { FIRST_SCREEN } from '@/core/sync/priorities';
import { SchemaAttributesHandler } from '@/core/sync/SchemaAttributesHandler';
import { waitForFirstSync } from '@/core/sync/waitForFirstSync';
import { debounce } from '@/core/utils/debounce';
import { Utils } from '@/core/utils/Utils';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { type Subscription, WatchingService } from '@/services/events/WatchingService';
import { type Decision, decisions } from './decisions';
import { feed, feedCards, feedList, feedOrder } from './feedQueries';
import { insertRecPrompt } from './insertRecPrompt';
import { type MemoryGameSchool, memoryGameSchools } from './memoryGameSchools';
import type { PromptTelemetryData } from './PromptTelemetryData';
import type { PromptUserResponse } from './PromptUserResponse';
import { findRecPromptTemplate, recommendedEntities, recPromptTemplateKey } from './recPromptTemplate';
import { type FeedRow, toUserPrompt } from './toUserPrompt';
import type { ListedPrompt, PromptState, UserPrompt } from './UserPrompt';

/** At most one look at the feed in this time (ms): each swipe writes several times. */
const FEED_INTERVAL = 5000;
/** For so long (ms) the feed is as it was when the student came. */
const OPENING = 3000;
/** After so long without a new card (ms) the student is looking at one. */
const PAGE_REST = 1000;

/** A card that is seen again needs no upload. */
const storeLook = `UPDATE user_prompts
  SET viewed = iif(?1, 1, viewed), prompt_telemetry = coalesce(prompt_telemetry, ?2)
  WHERE id = ?3 AND supabase_id = ?4
    AND ((?1 AND coalesce(viewed, 0) = 0) OR (?2 IS NOT NULL AND prompt_telemetry IS NULL))`;

export type Feed = {
  prompts: UserPrompt[];
  /** Whether there was any card when the student signed in; new ones don't change it. */
  userHasPrompts: boolean;
};
type RecPromptReadiness = { ready: boolean; promptId: number | null };

type PromptEvents = { new_prompt: Feed; rec_prompt_ready: RecPromptReadiness };

type CapturedIntent = {
  user_prompt_uuid: string;
  /** What the card calls the answer; not stored. */
  intentType: string;
  userResponse: PromptUserResponse;
  /** Without one, the card keeps its state. */
  promptState?: PromptState;
  telemetryData: PromptTelemetryData;
  userDeleted?: boolean;
};

type CapturedAction = {
  promptId: number;
  actionType: string;
  userAction?: unknown;
  promptState?: PromptState;
  telemetryData?: PromptTelemetryData;
};

/** The student's feed of cards, and everything that is recorded about them. */
export class PromptService extends WatchingService<PromptEvents> {
  private readonly userId: string;
  private readonly typedRows = new SchemaAttributesHandler([...userPromptsSchema, ...promptsJsonSchema]);
  /** Settles when the feed's rows are on this device. */
  private readonly arrival: Promise<unknown>;
  /** The feed when the student came. The app opens on it, and behind the questions of other pages it would be late. */
  private opening?: Promise<{ prompts: UserPrompt[]; readAt: number }>;
  private readonly userHasPrompts: Promise<boolean>;
  private template: RecPromptReadiness = { ready: false, promptId: null };
  private recommended?: Promise<Set<string>>;
  /** Ids of the cards as last reported. */
  private order?: string;
  /** The cards as last read, by their id. */
  private cards: ReadonlyMap<string, UserPrompt> = new Map();
  /** Settles when the last subscriber has heard how things stand. */
  private greeting: Promise<void> = Promise.resolve();
  /** Cards that were seen since the page last rested; the telemetry comes when the student leaves them. */
  private looks = new Map<string, { isViewed: boolean; telemetry: string | null }>();
  private lastLook = Number.NEGATIVE_INFINITY;
  private readonly storeLooksAtRest = debounce(() => void this.storeLooks(), PAGE_REST);

  constructor(db: CommonPowerSyncDatabase, userId: string) {
    super(db, 'PromptService', ['new_prompt', 'rec_prompt_ready']);
    this.userId = userId;
    this.arrival = waitForFirstSync(db, { priority: FIRST_SCREEN, signal: this.end.signal });
    this.opening = this.readOpening();
    this.userHasPrompts = this.findAnyPrompt();
    // a look at the empty feed of a new phone would hold the next one back
    void this.userHasPrompts.then(() => {
      if (this.end.signal.aborted) return;
      this.watch<{ id: string }>(feedOrder, [], (rows) => this.reportFeed(rows), FEED_INTERVAL);
    });
    this.watch<{ prompt_id: number }>(findRecPromptTemplate, [recPromptTemplateKey], ([row]) => {
      if (row) this.reportTemplate(row.prompt_id);
    });
  }

  /** A new subscriber hears at once how things stand. */
  override on(subscription: Subscription<PromptEvents>): string {
    const id = super.on(subscription);
    if (subscription.event === 'new_prompt') this.greeting = this.sendFeed(id, subscription.callback);
    else subscription.callback(this.template);
    return id;
  }

  async ensureInitialized(): Promise<void> {
    await this.userHasPrompts;
  }

  /** The whole feed; the filter only tells the callers' cache entries apart. */
  async getUserPrompts(_filter?: Record<string, unknown>): Promise<{ prompts: UserPrompt[] }> {
    return { prompts: await this.readCards(feed) };
  }

  private async readCards(query: string, values?: string[]): Promise<UserPrompt[]> {
    const rows = await this.db.getAll<object>(query, values);
    return this.typedRows.toTypedData<FeedRow>(rows, userPromptsColumns).map(toUserPrompt);
  }

  /** The whole feed as a list shows it. */
  async getListedPrompts(): Promise<ListedPrompt[]> {
    const rows = await this.db.getAll<object>(feedList);
    return this.typedRows.toTypedData<FeedRow>(rows, userPromptsColumns).map(toUserPrompt);
  }

  /** Waits as long as it takes until recommendations can enter the feed. */
  async waitForRecPromptReady(): Promise<RecPromptReadiness> {
    if (this.template.ready) return this.template;
    return new Promise((resolve) => {
      const id = this.events.on('rec_prompt_ready', (template) => {
        this.events.off('rec_prompt_ready', id);
        resolve(template);
      });
    });
  }

  /** `offset`: the recommendation's place among those that arrived together, from 1. */
  async insertRecPrompt(entity: RecsEntity, offset = 1): Promise<void> {
    // each visit to the feed reports every open match again, and nearly all have their card
    const recommended = await this.findRecommended();
    if (recommended.has(entity.entityId)) {
      debug.service('Rec prompt already exists for entity:', entity.entityId);
      return;
    }
    // at once it would land behind a student who leafs quickly, and make her swipes stutter
    await this.waitForRest();
    if (this.end.signal.aborted) return; // she has signed out meanwhile
    await insertRecPrompt(this.db, this.userId, entity, offset);
  }

  captureUserPromptView(userPromptId: string): void {
    this.noteLook(userPromptId, { isViewed: true });
  }

  /** The student moved on: only the first look at a card counts, and an answer before that. */
  captureUserPromptFirstTimeTelemetry({
    user_prompt_uuid,
    telemetryData,
  }: Pick<CapturedIntent, 'user_prompt_uuid' | 'telemetryData'>): void {
    const isFirst = !this.looks.get(user_prompt_uuid)?.telemetry;
    if (isFirst) this.noteLook(user_prompt_uuid, { telemetry: JSON.stringify(telemetryData) });
  }

  /** Each write is counted, watched and sent. That can wait until no page turns, or swipes would stutter. */
  private noteLook(userPromptId: string, news: { isViewed?: boolean; telemetry?: string }): void {
    const known = this.looks.get(userPromptId) ?? { isViewed: false, telemetry: null };
    this.looks.set(userPromptId, { ...known, ...news });
    this.lastLook = Date.now();
    this.storeLooksAtRest();
  }

  /** Until the student stays on a card; what she has seen is stored then. */
  private async waitForRest(): Promise<void> {
    const timeLeft = () => this.lastLook + PAGE_REST - Date.now();
    while (timeLeft() > 0) await Utils.wait(timeLeft());
    await this.storeLooks();
  }

  /** Stores what was looked at up to now, without waiting for a rest. */
  async storeLooks(): Promise<void> {
    const { looks } = this;
    this.looks = new Map();
    if (looks.size === 0) return;
    try {
      await this.db.writeTransaction(async (transaction) => {
        for (const [id, { isViewed, telemetry }] of looks) {
          await transaction.execute(storeLook, [Number(isViewed), telemetry, id, this.userId]);
        }
      });
    } catch (error) {
      console.error('[PromptService] looks at cards could not be stored:', error);
    }
  }

  /** The student answered. Doesn't wait for the write: the next card must come at once. */
  captureUserPromptIntent({
    user_prompt_uuid,
    userResponse,
    promptState,
    telemetryData,
    userDeleted = false,
  }: CapturedIntent): void {
    this.db
      .execute(
        `UPDATE user_prompts SET user_response = ?, prompt_telemetry = ?, prompt_state = coalesce(?, prompt_state),
           viewed = 1, reacted = 1, user_deleted = ?
         WHERE id = ? AND supabase_id = ?`,
        [
          JSON.stringify(userResponse),
          JSON.stringify(telemetryData),
          promptState ? JSON.stringify(promptState) : null,
          Number(userDeleted),
          user_prompt_uuid,
          this.userId,
        ],
      )
      .catch((error) => console.error({ reason: error }));
  }

  /** Something else was pressed on a card, such as "see more". */
  captureUserPromptAction({ promptId, actionType }: CapturedAction): void {
    debug.service('captureUserPromptAction', { promptId, actionType });
  }

  /** A reaction was changed later. False when the student has no such card, or the write failed. */
  async updatePromptResponse(userPromptId: string, userResponse: PromptUserResponse): Promise<boolean> {
    debug.service('Recording Prompt Swipe for:', userPromptId);
    try {
      const { array } = await this.db.execute(
        'UPDATE user_prompts SET user_response = ? WHERE id = ? AND supabase_id = ? RETURNING id',
        [JSON.stringify(userResponse), userPromptId, this.userId],
      );
      if (array.length === 0) console.error('No prior response found for prompt', userPromptId);
      else void this.refreshCards([userPromptId]);
      return array.length > 0;
    } catch (error) {
      console.error('Error updating prompt reaction', error);
      return false;
    }
  }

  /** These cards, or all, were changed elsewhere than in the feed: while it is open, it gets them as they are now. */
  async refreshCards(ids?: string[]): Promise<void> {
    try {
      await this.greeting;
      if (this.cards.size === 0) return;
      await this.storeLooks();
      const renewed = toMap(await this.readCards(feedCards, [JSON.stringify(ids ?? [...this.cards.keys()])]));
      this.cards = new Map([...this.cards].map(([id, card]) => [id, renewed.get(id) ?? card]));
      const userHasPrompts = await this.userHasPrompts;
      this.events.raise('new_prompt', { prompts: [...this.cards.values()], userHasPrompts });
    } catch (error) {
      console.error('[PromptService] changed cards could not be reported:', error);
    }
  }

  /** Up to four schools, drawn anew for each game, whose mascots or cities the student has to find. */
  async getPromptMemory4x4GameData(attribute: 'MASCOT_NAME' | 'CITY'): Promise<MemoryGameSchool[]> {
    try {
      return await this.db.getAll<MemoryGameSchool>(memoryGameSchools, [attribute]);
    } catch (error) {
      console.error({ getPromptMemory4x4GameDataError: error });
      return [];
    }
  }

  /**
   * Ids of the schools and providers that have a card in the feed. Reads once for all calls that come together: one look
   * goes through every recommendation's card.
   */
  findRecommended(): Promise<Set<string>> {
    this.recommended ??= this.db
      .getAll<{ entity_id: string }>(recommendedEntities, [recPromptTemplateKey])
      .then((rows) => new Set(rows.map(({ entity_id }) => entity_id)))
      .finally(() => {
        this.recommended = undefined;
      });
    return this.recommended;
  }

  /** By the id of the school or provider. */
  async getDecisions(): Promise<Record<string, Decision>> {
    const rows = await this.db.getAll<{ entity_id: string; decision: Decision }>(decisions, [this.userId]);
    return Object.fromEntries(rows.map(({ entity_id, decision }) => [entity_id, decision]));
  }

  private async findAnyPrompt(): Promise<boolean> {
    try {
      const opening = await this.opening;
      if (opening?.prompts.length) return true;
      return (await this.db.getOptional('SELECT 1 FROM user_prompts LIMIT 1')) !== null;
    } catch (error) {
      console.error('[PromptService] the feed could not be counted:', error);
      return false;
    }
  }

  private async readOpening() {
    const status = this.db.currentStatus.statusForPriority(FIRST_SCREEN);
    if (!status?.hasSynced) await this.arrival; // even without a wait it would let other questions pass
    const { prompts } = await this.getUserPrompts();
    this.order = toOrder(prompts);
    return { prompts, readAt: Date.now() };
  }

  private async readFeed(): Promise<Feed> {
    const userHasPrompts = await this.userHasPrompts;
    const opening = await this.opening?.catch(() => undefined);
    this.opening = undefined;
    const isNew = opening && Date.now() - opening.readAt < OPENING;
    await this.storeLooks();
    const { prompts } = isNew ? opening : await this.getUserPrompts();
    this.cards = toMap(prompts);
    return { prompts, userHasPrompts };
  }

  /** A feed that is open keeps the cards that it has: only the new ones are read, out of a thousand. */
  private async readNewCards(ids: string[]): Promise<Feed> {
    await this.greeting; // the whole feed takes longer to read, and would come last, without the new cards
    const missing = ids.filter((id) => !this.cards.has(id));
    const added = toMap(await this.readCards(feedCards, [JSON.stringify(missing)]));
    const prompts = ids.flatMap((id) => this.cards.get(id) ?? added.get(id) ?? []);
    this.cards = toMap(prompts);
    return { prompts, userHasPrompts: await this.userHasPrompts };
  }

  private async sendFeed(id: string, callback: (feed: Feed) => void): Promise<void> {
    try {
      const current = await this.readFeed();
      if (this.events.isSubscribed('new_prompt', id)) callback(current);
    } catch (error) {
      console.error('Error emitting initial prompt state on subscription:', error);
    }
  }

  /** Answers and views change no card's place, so screens hear only of cards that came, went or moved. */
  private async reportFeed(rows: { id: string }[]): Promise<void> {
    const order = toOrder(rows);
    if (order === this.order) return;
    this.order = order;
    this.opening = undefined;
    try {
      const current = await this.readNewCards(rows.map(({ id }) => id));
      debug.service('There is a new_prompt subscription change!');
      this.events.raise('new_prompt', current);
    } catch (error) {
      this.order = undefined; // not told yet
      console.error('[PromptService] the feed could not be reported:', error);
    }
  }

  private reportTemplate(promptId: number): void {
    if (promptId === this.template.promptId) return;
    this.template = { ready: true, promptId };
    this.events.raise('rec_prompt_ready', this.template);
  }
}

const toOrder = (cards: readonly { id: string }[]): string => cards.map(({ id }) => id).join();
const toMap = (cards: readonly UserPrompt[]) => new Map(cards.map((card) => [card.id, card]));
