import type { CollectionMember } from '@/services/schools/api/CollectionMember';

/** By which a member is saved and opened: a school's INUN id, or a provider's own id. */
export const getEntityId = ({ type, inunId, providerId }: CollectionMember): string =>
  String((type === 'school' ? inunId : providerId) ?? '');
