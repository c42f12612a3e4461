type EntityIdQuery = { column: 'inun_id'; param: number } | { column: 'provider_id'; param: string };

/**
 * Which rows of `matched_schools` and `saved_schools` belong to an entity: a positive whole number names a school,
 * anything else a provider. The column comes from this list of two, so it may stand in the text of a query.
 */
export function getEntityIdQuery(entityId: string | number): EntityIdQuery {
  const number = Number(entityId);
  return Number.isInteger(number) && number > 0
    ? { column: 'inun_id', param: number }
    : { column: 'provider_id', param: String(entityId) };
}
