/** A match or a saved entry together with the record of what it points to, as a query of the local database gives it. */
export type EntityRow = {
  entity_id: string | null;
  entity_type: string | null;
  /** JSON text; empty while the record hasn't synced. */
  payload: string | null;
  provider_id?: string | null;
  created_at?: string | null;
  why_you_matched?: string | null;
};
