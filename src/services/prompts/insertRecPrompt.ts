import type { CommonPowerSyncDatabase } from '@powersync/common';
import { debug } from '@/core/debug/debug';
import { uuidFor } from '@/core/utils/uuidFor';
import { crashReporting } from '@/platform/crashReporting';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import type { RecPromptState } from './RecPromptState';
import { findRecPromptTemplate, recommendedEntities, recPromptTemplateKey } from './recPromptTemplate';

const REJECTED = 'insertRecPrompt rejected: invalid entityId';
/** Room for the cards that the student meets between two recommendations. */
const CARDS_BETWEEN = 4;

const furthestSeen =
  'SELECT coalesce(max(sort_order), 0) AS place FROM user_prompts WHERE supabase_id = ? AND viewed = 1';
const recommendationsFrom =
  'SELECT sort_order FROM user_prompts WHERE supabase_id = ? AND prompt_id = ? AND sort_order > ?';
// without a time the card would stand before its neighbour of the same place, and jump behind it once it was uploaded
const insertCard = `INSERT INTO user_prompts (id, sort_order, prompt_id, supabase_id, prompt_state, created_at)
  VALUES (?, ?, ?, ?, ?, DATETIME('now'))`;

/**
 * Puts a recommendation into the student's feed, `offset` places ahead of the furthest card that she has seen, or further
 * on where others stand already. Nothing happens when it has a card.
 */
export async function insertRecPrompt(
  db: CommonPowerSyncDatabase,
  userId: string,
  entity: RecsEntity,
  offset: number,
): Promise<void> {
  const { entityId, entityType, name, short_name } = entity;
  if (!entityId || entityId === 'undefined' || entityId === 'null') {
    crashReporting.captureMessage(REJECTED, { level: 'error', extra: { entityId, entityType, name } });
    throw new Error(`${REJECTED} "${entityId}"`);
  }
  debug.service('insertRecPrompt being called with: ', { entity: entityId, short_name, sortOffset: offset });

  const state: RecPromptState = {
    h2h: { gt: [], lt: [] },
    saved: false,
    dismissed: false,
    entity_ids: [entityId],
    entity_payload: [entity],
  };
  // one transaction: the same match is often reported twice at the same moment
  await db.writeTransaction(async (tx) => {
    const template = await tx.getOptional<{ prompt_id: number }>(findRecPromptTemplate, [recPromptTemplateKey]);
    if (!template) throw new Error(`${recPromptTemplateKey} not found in prompts_json - sync may be incomplete`);
    if (await tx.getOptional(`${recommendedEntities} AND entity_id = ?`, [recPromptTemplateKey, entityId])) return;
    // each of the student's devices may make this card. Under one id they are one card, and an answer to it stays.
    const id = uuidFor([template.prompt_id, userId, entityId].join(':'));
    const seen = await tx.get<{ place: number }>(furthestSeen, [userId]);
    const others = await tx.getAll<{ sort_order: number }>(recommendationsFrom, [
      userId,
      template.prompt_id,
      seen.place,
    ]);
    let place = seen.place + offset * CARDS_BETWEEN;
    while (others.some(({ sort_order }) => Math.abs(sort_order - place) < CARDS_BETWEEN)) place += CARDS_BETWEEN;
    await tx.execute(insertCard, [id, place, template.prompt_id, userId, JSON.stringify(state)]);
    debug.service('Inserted rec prompt:', { entityId });
  });
}
