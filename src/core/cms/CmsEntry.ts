/** An entry of the content service's REST answers: its fields lie under `attributes`. */
export type CmsEntry<Attributes> = { id: number; attributes: Attributes };

/** An entry that others name by its `documentId`. */
export type CmsDocument<Attributes> = CmsEntry<Attributes> & { documentId: string };

/** A relation or a file that was asked for together with its entry. */
export type CmsRelation<Related> = { data: Related | null };

export type CmsMedia = CmsRelation<CmsEntry<{ url: string }>>;

export type CmsListAnswer<Entry> = {
  data: Entry[];
  meta: { pagination: { page: number; pageSize: number; pageCount: number; total: number } };
};
