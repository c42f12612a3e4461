import { debug } from '@/core/debug/debug';
import { crashReporting } from '@/platform/crashReporting';
import type { PromptService } from '@/services/prompts/PromptService';
import type { MatchRow } from '@/services/schools/MatchRows';
import type { SchoolService } from '@/services/schools/SchoolService';
import { keepTrying } from './keepTrying';

export type InjectionServices = {
  promptService: Pick<PromptService, 'waitForRecPromptReady' | 'findRecommended' | 'insertRecPrompt'>;
  schoolService: Pick<SchoolService, 'isEntityDataReady' | 'recsFetchByEntityId'>;
};

type Entity = { entityId: string; entityType: 'school' | 'institution' };

const TEMPLATE_PATIENCE = {
  pause: 300,
  retries: 10,
  total: 30_000,
  retryLine: 'waitForRecPromptReady failed, will retry',
  endLine: 'waitForRecPromptReady TIMEOUT/FAILURE - giving up',
};
const DATA_PATIENCE = {
  pause: 500,
  retries: 8,
  total: 45_000,
  retryLine: 'Entity data not ready, will retry',
  endLine: 'Entity data TIMEOUT - giving up on this rec',
};
/** Of the providers that are recommended at once, or the feed would be full of them. */
const PROVIDERS = 2;

/** Why a match got no card. */
class RecFailure extends Error {
  readonly _tag: string;
  readonly entityId: string;

  constructor(tag: string, entityId: string, cause?: unknown) {
    super(tag, { cause });
    this._tag = tag;
    this.entityId = entityId;
  }
}

/**
 * Gives new matches their cards in the feed, a few pages ahead of the student. What they need may still be on its way
 * to this device. A match that can't be loaded is reported and left out; the others get their cards.
 */
export async function injectRecommendations(matches: readonly MatchRow[], services: InjectionServices): Promise<void> {
  if (matches.length === 0) return;
  try {
    await waitForTemplate(matches.map(getEntityId).join(), services);
    const recommended = await services.promptService.findRecommended();
    await Promise.all(
      chooseEntities(matches, recommended).map(async (entity, position) => {
        // each visit to the feed reports every open match again
        if (!recommended.has(entity.entityId)) await addCard(entity, position, services).catch(reportFailure);
      }),
    );
  } catch (error) {
    reportFailure(error);
  }
}

async function waitForTemplate(entityId: string, { promptService }: InjectionServices): Promise<void> {
  const wait = await keepTrying(() => promptService.waitForRecPromptReady(), TEMPLATE_PATIENCE, entityId);
  if (!wait.result) throw new RecFailure('RecPromptTemplateTimeout', entityId);
  const details = { entityId, retryCount: wait.failedTries, elapsedMs: wait.elapsedMs };
  debug.service('waitForRecPromptReady succeeded', details, 'warn');
}

const getEntityId = ({ inun_id, provider_id }: MatchRow) => String(inun_id ?? provider_id ?? '');

/** All schools, then two providers by chance. Those with a card come first: another visit adds no others. */
function chooseEntities(matches: readonly MatchRow[], recommended: ReadonlySet<string>): Entity[] {
  const schools = matches.filter(({ inun_id }) => inun_id !== null);
  const providers = matches
    .filter(({ inun_id, provider_id }) => inun_id === null && provider_id !== null)
    .map((match) => ({ match, rank: recommended.has(getEntityId(match)) ? -1 : Math.random() }))
    .sort((one, other) => one.rank - other.rank)
    .slice(0, PROVIDERS);
  return [
    ...schools.map((match) => ({ entityId: getEntityId(match), entityType: 'school' as const })),
    ...providers.map(({ match }) => ({ entityId: getEntityId(match), entityType: 'institution' as const })),
  ];
}

async function addCard(entity: Entity, position: number, services: InjectionServices): Promise<void> {
  const { promptService, schoolService } = services;
  const { entityId } = entity;
  const fail = (tag: string) => (cause: unknown) => {
    throw new RecFailure(tag, entityId, cause);
  };

  const data = await keepTrying(
    async () => (await schoolService.isEntityDataReady(entityId)) || undefined,
    DATA_PATIENCE,
    entityId,
  );
  if (!data.result) {
    const extra = { ...entity, totalRetries: data.failedTries, elapsedMs: data.elapsedMs };
    crashReporting.captureMessage('Entity data sync timeout - rec skipped', { level: 'warning', extra });
    throw new RecFailure('EntityDataTimeout', entityId);
  }

  const rec = await schoolService.recsFetchByEntityId(entityId).catch(fail('FetchEntityError'));
  if (!rec) {
    // answered elsewhere in the meantime
    debug.service('Entity not found after data ready check', { entityId }, 'error');
    const message = 'Entity not found after isEntityDataReady succeeded';
    crashReporting.captureMessage(message, { level: 'error', extra: entity });
    throw new RecFailure('EntityNotFound', entityId);
  }
  await promptService.insertRecPrompt(rec, position + 1).catch(fail('InsertPromptError'));
}

function reportFailure(error: unknown): void {
  const isKnown = error instanceof RecFailure;
  debug.service(isKnown ? 'Error in rec processing pipeline' : 'Fatal error in pipeline execution', { error }, 'error');
  crashReporting.captureException(error, isKnown ? { extra: { _tag: error._tag, entityId: error.entityId } } : {});
}
