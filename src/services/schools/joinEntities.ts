/**
 * The rows of a list (a query of `matched_schools` or `saved_schools`) with what each points to, the newest first.
 * Schools and providers that haven't synced yet are left out. Two inner joins, because an outer join to a synced table
 * uses no index: it would read every school again for each row.
 */
export const joinEntities = (list: string) =>
  `SELECT list.*, school.INUN_ID, CAST(school.INUN_ID AS TEXT) AS entity_id, 'school' AS entity_type, school.payload
   FROM (${list}) list JOIN schools_json school ON school.INUN_ID = list.inun_id
   UNION ALL
   SELECT list.*, NULL, provider.id, 'institution', provider.payload
   FROM (${list}) list JOIN institution_providers_json provider ON provider.id = list.provider_id
   ORDER BY created_at DESC`;
