import { debug } from '@/core/debug/debug';
import { crashReporting } from '@/platform/crashReporting';
import type { PromptService } from '@/services/prompts/PromptService';
import type { MatchRow } from '@/services/schools/MatchRows';
import type { SchoolService } from '@/services/schools/SchoolService';
import { type Effort, keepTrying } from './keepTrying';

export type InjectionServices = {
  promptService: Pick<PromptService, 'waitForRecPromptReady' | 'findRecommended' | 'insertRecPrompt'>;
  schoolService: Pick<SchoolService, 'isEntityDataReady' | 'recsFetchByEntityId'>;
};

type Entity = { entityId: string; entityType: 'school' | 'institution' };

const TEMPLATE_PATIENCE = { pause: 300, retries: 10, total: 30_000 };
const DATA_PATIENCE = { pause: 500, retries: 8, total: 45_000 };
/** Of the providers that are recommended at once, or the feed would be full of them. */
const PROVIDERS = 2;

/**
 * Gives new matches their cards in the feed, a few pages ahead of the student. What they need may still be on its way
 * to this device. A match that can't be loaded is reported and left out; the others get their cards.
 */
export async function injectRecommendations(matches: readonly MatchRow[], services: InjectionServices): Promise<void> {
  if (matches.length === 0) return;
  const { promptService } = services;
  const template = await keepTrying(() => promptService.waitForRecPromptReady(), TEMPLATE_PATIENCE);
  logEffort('waitForRecPromptReady', template);
  if (!template.result) {
    reportFailure('RecPromptTemplateTimeout', { entityIds: matches.map(getEntityId) });
    return;
  }
  const recommended = await promptService.findRecommended();
  await Promise.all(
    chooseEntities(matches, recommended).map(async (entity, position) => {
      // each visit to the feed reports every open match again
      if (!recommended.has(entity.entityId)) await addCard(entity, position, services);
    }),
  );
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
  const data = await keepTrying(
    async () => (await schoolService.isEntityDataReady(entityId)) || undefined,
    DATA_PATIENCE,
  );
  logEffort('Entity data', data, entityId);
  if (!data.result) {
    const extra = { ...entity, totalRetries: data.failedTries, elapsedMs: data.elapsedMs };
    crashReporting.captureMessage('Entity data sync timeout - rec skipped', { level: 'warning', extra });
    return;
  }
  try {
    const rec = await schoolService.recsFetchByEntityId(entityId);
    if (rec) await promptService.insertRecPrompt(rec, position + 1);
    else {
      // answered elsewhere in the meantime
      const message = 'Entity not found after isEntityDataReady succeeded';
      crashReporting.captureMessage(message, { level: 'error', extra: entity });
    }
  } catch (error) {
    reportFailure('InsertPromptError', { ...entity, error });
  }
}

function reportFailure(tag: string, details: Record<string, unknown>): void {
  debug.service('Error in rec processing pipeline', { tag, ...details }, 'error');
  crashReporting.captureException(new Error(tag), { extra: details });
}

function logEffort(step: string, { result, failedTries, elapsedMs }: Effort<unknown>, entityId?: string): void {
  const details = { entityId, totalRetries: failedTries, elapsedMs };
  if (result) debug.service(`${step} succeeded`, details, 'warn');
  else debug.service(`${step} TIMEOUT - giving up`, details, 'error');
}
