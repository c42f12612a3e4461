/** One pair of the memory game: a school, and what belongs to it. */
export type MemoryGameSchool = {
  /** INUN id */
  attributeId: number;
  attributeToMatch: string;
  attributeValueToMatch: string;
  primaryColor: string;
  secondaryColor: string;
};

/**
 * Four schools by chance that have both colours and the asked attribute. Shuffles ids and then reads schools until four
 * will do; MATERIALIZED keeps SQLite from dropping that order. To sort the schools themselves would read them all.
 */
export const memoryGameSchools = `
  WITH shuffled AS MATERIALIZED (SELECT id FROM schools_json ORDER BY random())
  SELECT
    INUN_ID AS attributeId,
    coalesce(payload ->> 'NAME', '') AS attributeToMatch,
    payload ->> ?1 AS attributeValueToMatch,
    payload ->> 'PRIMARY_HEX_CODE' AS primaryColor,
    payload ->> 'SECONDARY_HEX_CODE' AS secondaryColor
  FROM shuffled CROSS JOIN schools_json USING (id)
  WHERE CASE WHEN json_valid(payload)
    THEN payload ->> 'PRIMARY_HEX_CODE' <> '' AND payload ->> 'SECONDARY_HEX_CODE' <> '' AND payload ->> ?1 <> '' END
  LIMIT 4`;
