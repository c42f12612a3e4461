import type { RecsEntity } from '@/services/entities/RecsEntity';

/** What a recommendation's card in the feed holds: the recommendation itself, whole. */
export type RecPromptState = {
  h2h: { gt: []; lt: [] };
  saved: boolean;
  dismissed: boolean;
  entity_ids: [string];
  /** As JSON keeps it: `matchedAt` reads back as text. */
  entity_payload: [RecsEntity];
};
