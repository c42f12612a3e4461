import { createStore } from 'zustand';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { isSameData } from '@/core/utils/isSameData';
import { Utils } from '@/core/utils/Utils';
import type { ExploreTutorial } from '@/explore/tutorial/ExploreTutorialProvider';
import { isTutorialMockPrompt } from '@/explore/tutorial/TUTORIAL_MOCK_PROMPTS';
import type { PromptService } from '@/services/prompts/PromptService';
import type { ReactionType } from '@/services/prompts/ReactionType';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import type { SchoolService } from '@/services/schools/SchoolService';
import { useUserActivityStore } from '@/shell/activity/useUserActivityStore';
import { DEFAULT_PROMPT_HOLD_DURACTION, PROMPT_BG_COLOR_TIMING, PROMPT_TRANSFORMATION_TIMING } from '../feedConstants';
import type { PromptAction, PromptIntent, PromptMarks } from '../prompts/PromptCardProps';
import { PromptTelemetry } from '../telemetry/PromptTelemetry';
import { MatchingRequests } from './MatchingRequests';
import { type TutorialAction, tikoTutorial } from './tikoTutorial';

/** So little of a page (its share) is no more than a rounded pixel. */
const BARELY = 0.01;

/** What the screen does when the feed asks for it. */
export type FeedStage = {
  scrollTo: (index: number) => void;
  /** Lights up the background, and lets it fade after `hold` milliseconds. */
  flash: (reaction: ReactionType, hold: number) => void;
  celebrateSuperLike: () => void;
  askForReview: () => void;
  /** The page is on its way to another card. */
  move: (coming: UserPrompt | undefined) => void;
  /** Once the page rests, it asks for the text. An empty one takes the last hint away. */
  hint: (getText: () => string, prompt: UserPrompt) => void;
  /** The student is at this card now: what comes next should be ready. */
  prepare: (index: number, prompts: UserPrompt[]) => void;
  getTutorial: () => Pick<ExploreTutorial, 'isActive' | 'currentStep' | 'nextStep'> | undefined;
};

type FeedState = {
  prompts: UserPrompt[];
  /** What has happened to cards since the feed was opened, by their `user_prompt_uuid`. */
  marks: Record<string, PromptMarks>;
  /** Of the card in front. */
  index: number;
  current?: UserPrompt;
  /** The card in front is explained for the first time, over a dark page. */
  isExplaining: boolean;
  /** Counts how often the list has to begin anew, at `index`. */
  opening: number;
};

type Services = {
  promptService: Pick<
    PromptService,
    | 'captureUserPromptView'
    | 'captureUserPromptFirstTimeTelemetry'
    | 'captureUserPromptIntent'
    | 'captureUserPromptAction'
  >;
  schoolService: Pick<SchoolService, 'queueTrigger'>;
};

/**
 * One visit to the feed: which card is in front, what was seen and answered. Marks stand apart from the cards, so that
 * turning a page draws two cards anew and not the list.
 */
export class FeedSession {
  readonly store = createStore<FeedState>(() => ({
    prompts: [],
    marks: {},
    index: 0,
    isExplaining: false,
    opening: 0,
  }));
  /** In pages from the top. */
  private place = 0;
  private direction: 'up' | 'down' = 'down';
  private readonly services: Services;
  private readonly getStage: () => FeedStage;
  private requests = new MatchingRequests(0);
  /** The card on which the student goes on after the answer, such as a game that is played again. */
  private kept?: string;
  private isInSight = true;
  /** The page has to turn, and waits until the student sees the feed again. */
  private dueTurn?: () => void;
  /** The cards as they were last handed over, by their `user_prompt_uuid`. */
  private received = new Map<string, UserPrompt>();
  /** The last look at each card. */
  private readonly looks = new Map<string, PromptTelemetry>();

  constructor(services: Services, getStage: () => FeedStage) {
    this.services = services;
    this.getStage = getStage;
  }

  private get stage(): FeedStage {
    return this.getStage();
  }

  /** Takes the feed as it is now. The student stays on the same card, and what was done to the cards stays too. */
  setPrompts(incoming: readonly UserPrompt[]): void {
    const { prompts: before, current, index } = this.store.getState();
    const known = new Map(before.map((prompt) => [prompt.user_prompt_uuid, prompt]));
    const isOther = !incoming.some((prompt) => known.has(prompt.user_prompt_uuid));
    const changed = incoming.filter((prompt) => this.wasChangedElsewhere(prompt));
    this.received = new Map(incoming.map((prompt) => [prompt.user_prompt_uuid, prompt]));
    for (const prompt of changed) known.delete(prompt.user_prompt_uuid);
    // the same record draws nothing anew
    const renewed = incoming.map((prompt) => known.get(prompt.user_prompt_uuid) ?? prompt);
    const prompts = isOther ? renewed : keepPassed(renewed, before.slice(0, Math.max(index, this.coming) + 1));

    if (isOther) {
      // after the practice cards the feed begins at its top
      this.open(prompts, before.length > 0 ? 0 : Math.max(findFirstUnviewed(prompts), 0));
      return;
    }
    if (changed.length > 0) this.forgetAnswers(changed);
    const place = prompts.findIndex((prompt) => prompt.user_prompt_uuid === current?.user_prompt_uuid);
    if (place === index) {
      const isSame = prompts.length === before.length && prompts.every((prompt, at) => prompt === before[at]);
      if (!isSame) this.store.setState({ prompts, current: prompts[place] });
      return;
    }
    const next = place === -1 ? Math.min(index, prompts.length - 1) : place;
    this.place = next;
    this.store.setState(({ opening }) => ({ prompts, index: next, opening: opening + 1 }));
    this.show(next);
  }

  /** A card that was read anew, and isn't as this visit left it. */
  private wasChangedElsewhere(prompt: UserPrompt): boolean {
    const last = this.received.get(prompt.user_prompt_uuid);
    if (!last || last === prompt) return false;
    const shown = this.read(last);
    return shown.viewed !== prompt.viewed || !isSameData(shown.user_response, prompt.user_response);
  }

  /** What is stored of these cards counts now. */
  private forgetAnswers(cards: readonly UserPrompt[]): void {
    const { marks } = this.store.getState();
    const kept = cards.map(({ user_prompt_uuid }) => {
      const { first_time_viewed_in_this_session, overlay_dismissed } = marks[user_prompt_uuid] ?? {};
      return [user_prompt_uuid, { first_time_viewed_in_this_session, overlay_dismissed }];
    });
    this.store.setState({ marks: { ...marks, ...Object.fromEntries(kept) } });
  }

  private open(prompts: UserPrompt[], index: number): void {
    this.requests = new MatchingRequests(index);
    this.place = index;
    this.store.setState(({ opening }) => ({ prompts, index, current: undefined, opening: opening + 1 }));
    this.show(index);
  }

  /** The list stands `place` pages from its top; a fraction of one while it moves. */
  move(place: number): void {
    if (place === this.place) return;
    this.direction = place > this.place ? 'down' : 'up';
    this.place = place;
    this.stage.move(this.store.getState().prompts[this.coming]);
  }

  /** Of the card to which the list is on its way, or on which it rests. */
  private get coming(): number {
    return this.direction === 'down' ? Math.ceil(this.place - BARELY) : Math.floor(this.place + BARELY);
  }

  /** The card at `index` has come to the front. */
  show(index: number): void {
    const { prompts, current } = this.store.getState();
    const prompt = prompts[index];
    if (!prompt || prompt.user_prompt_uuid === current?.user_prompt_uuid) return;
    if (current) this.leave(current);

    const { viewed } = this.read(prompt);
    this.looks.set(prompt.user_prompt_uuid, new PromptTelemetry(prompt));
    this.store.setState({ index, current: prompt });
    this.mark(prompt.user_prompt_uuid, {
      viewed: true,
      first_time_viewed_in_this_session: !viewed,
      overlay_dismissed: false,
    });
    this.explain(prompt);
    this.stage.prepare(index, prompts);
    if (!isTutorialMockPrompt(prompt)) this.services.promptService.captureUserPromptView(prompt.user_prompt_uuid);
    for (const type of this.requests.reach(index)) void this.services.schoolService.queueTrigger(type, 'swipe_screen');
  }

  private leave(prompt: UserPrompt): void {
    const { user_prompt_uuid } = prompt;
    const look = this.looks.get(user_prompt_uuid);
    look?.markEnd();
    if (!look || this.read(prompt).prompt_telemetry) return;
    const telemetryData = look.getTelemetryData({ isNoReaction: true });
    this.mark(user_prompt_uuid, { prompt_telemetry: telemetryData });
    if (isTutorialMockPrompt(prompt)) return;
    this.services.promptService.captureUserPromptFirstTimeTelemetry({ user_prompt_uuid, telemetryData });
  }

  /**
   * Tiko's word on the card: its own hint, or what a student is told once about each kind of card. A card that is only
   * passed by uses nothing up.
   */
  private explain(prompt: UserPrompt): void {
    const action: TutorialAction = this.direction === 'up' ? 'first_back' : 'first_view';
    const once = { action, promptType: prompt.prompt_type };
    const text = tikoTutorial[action][prompt.prompt_type];
    this.stopExplaining();
    this.stage.hint(() => {
      const { isPromptTutorialRequired, markPromptTutorialViewed } = useUserActivityStore.getState();
      // the practice cards are explained by the tutorial
      const isExplaining = !!text && !isTutorialMockPrompt(prompt) && isPromptTutorialRequired(once);
      if (!isExplaining) return (prompt.tiko_hint ?? '').trim();
      markPromptTutorialViewed(once);
      this.store.setState({ isExplaining });
      return text;
    }, prompt);
  }

  stopExplaining(): void {
    this.store.setState({ isExplaining: false });
  }

  dismissViewedOverlay(user_prompt_uuid: string): void {
    this.mark(user_prompt_uuid, { overlay_dismissed: true });
  }

  /** An answer: it is stored, shown for a moment, and then the next card comes. */
  async handleIntentCapture(intent: PromptIntent): Promise<void> {
    const { user_prompt_uuid, promptId, intentType, userResponse, promptState } = intent;
    const { prompts } = this.store.getState();
    const place = prompts.findIndex((prompt) => prompt.user_prompt_uuid === user_prompt_uuid);
    const prompt = prompts[place];
    if (!prompt) return;

    const tutorial = this.stage.getTutorial();
    const step = tutorial?.isActive ? tutorial.currentStep?.id : undefined;
    if (step === 'try-reaction' || step === 'different-forms') tutorial?.nextStep();
    if (step === 'different-forms' && place < prompts.length - 1) this.stage.scrollTo(place + 1);
    if (intentType === 'rec_save' || intentType === 'rec_dismiss') this.stage.askForReview();

    this.kept = undefined;
    const telemetryData = this.endLook(prompt);
    const reaction = 'reaction' in userResponse ? userResponse.reaction : undefined;
    const userDeleted = reaction === 'NOT_IMPORTANT';
    const isQuick = userDeleted && !tutorial?.isActive;
    const hold = isQuick ? PROMPT_BG_COLOR_TIMING + PROMPT_TRANSFORMATION_TIMING : DEFAULT_PROMPT_HOLD_DURACTION;
    if (reaction) this.stage.flash(reaction, hold);
    this.mark(user_prompt_uuid, {
      user_response: userResponse,
      prompt_telemetry: telemetryData,
      ...(promptState && { prompt_state: promptState }),
    });
    if (!isTutorialMockPrompt(prompt)) {
      this.services.promptService.captureUserPromptIntent({
        user_prompt_uuid,
        intentType,
        userResponse,
        promptState,
        telemetryData,
        userDeleted,
      });
    }
    if (reaction === 'EXTRA_IMPORTANT') this.stage.celebrateSuperLike();

    await Utils.wait(hold);
    if (reaction) reportPreference(prompt, promptId, reaction);
    // a film that the student likes goes on
    if (prompt.prompt_type === 'video' && !userDeleted) return;
    const turnPage = () => {
      const now = this.store.getState();
      const isInFront = now.current?.user_prompt_uuid === user_prompt_uuid && this.kept !== user_prompt_uuid;
      if (isInFront && now.index < now.prompts.length - 1) this.stage.scrollTo(now.index + 1);
    };
    if (this.isInSight) turnPage();
    else this.dueTurn = turnPage;
  }

  /** While another page lies over the feed no page turns: a browser can't, and the student would miss it. */
  async setInSight(isInSight: boolean): Promise<void> {
    this.isInSight = isInSight;
    if (!isInSight || !this.dueTurn) return;
    // the student sees where she was
    await Utils.wait(PROMPT_TRANSFORMATION_TIMING);
    if (!this.isInSight) return;
    this.dueTurn?.();
    this.dueTurn = undefined;
  }

  /** So many pages on, or back. */
  turn(step: number): void {
    const next = Math.min(Math.max(this.coming + step, 0), this.store.getState().prompts.length - 1);
    if (next !== this.coming) this.stage.scrollTo(next);
  }

  handleActionCapture({ actionType, user_prompt_uuid, promptId, promptState, userAction }: PromptAction): void {
    const { prompts } = this.store.getState();
    if (actionType === 'video_navigate') this.turn({ up: 1, down: -1 }[String(userAction.payload.direction)] ?? 0);
    if (actionType === 'play_again') this.kept = user_prompt_uuid;
    const prompt = prompts.find((one) => one.user_prompt_uuid === user_prompt_uuid);
    if (!prompt || isTutorialMockPrompt(prompt)) return;
    const telemetryData = this.endLook(prompt);
    this.services.promptService.captureUserPromptAction({
      actionType,
      promptId,
      promptState,
      userAction,
      telemetryData,
    });
  }

  /** The look at this very card, which may have left the front by now. */
  private endLook(prompt: UserPrompt) {
    const look = this.looks.get(prompt.user_prompt_uuid) ?? new PromptTelemetry(prompt);
    this.looks.set(prompt.user_prompt_uuid, look);
    look.markEnd();
    return look.getTelemetryData();
  }

  private read(prompt: UserPrompt): UserPrompt {
    return { ...prompt, ...this.store.getState().marks[prompt.user_prompt_uuid] };
  }

  private mark(user_prompt_uuid: string, changes: PromptMarks): void {
    this.store.setState(({ marks }) => ({
      marks: { ...marks, [user_prompt_uuid]: { ...marks[user_prompt_uuid], ...changes } },
    }));
  }
}

/**
 * What comes late for a place that the student has passed follows the card that she sees, or is about to see: she would
 * miss a recommendation otherwise, and all pages would move under her finger.
 */
function keepPassed(incoming: readonly UserPrompt[], passed: readonly UserPrompt[]): UserPrompt[] {
  const byId = new Map(incoming.map((prompt) => [prompt.user_prompt_uuid, prompt]));
  const kept = passed.flatMap(({ user_prompt_uuid }) => byId.get(user_prompt_uuid) ?? []);
  for (const { user_prompt_uuid } of kept) byId.delete(user_prompt_uuid);
  return [...kept, ...byId.values()];
}

/** Where the student goes on; -1 when everything was seen. */
const findFirstUnviewed = (prompts: readonly UserPrompt[]) => prompts.findIndex(({ viewed }) => !viewed);

/** Tells campaigns what the student thinks of a picture or a film. */
function reportPreference(prompt: UserPrompt, promptId: number, reaction: ReactionType): void {
  const { prompt_type, prompt_text, sponsored } = prompt;
  if (!prompt_text || (prompt_type !== 'image' && prompt_type !== 'video')) return;
  BrazeCustomEvents.preferenceCaptured({
    promptId: String(promptId),
    promptKey: prompt.prompt_key,
    type: 'prompt',
    promptTitle: prompt_text,
    promptType: prompt_type,
    domain: prompt.domain,
    primaryCategory: prompt.primary_category,
    categories: prompt.categories,
    response: reaction,
    isSponsored: sponsored?.sponsored ?? false,
    sponsoredEntityId: sponsored?.entity_id ?? null,
    sponsoredEntityType: sponsored?.entity_type ?? null,
  });
}
