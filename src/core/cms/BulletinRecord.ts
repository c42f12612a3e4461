/*
 * Types one bulletin with the fields that the bulletins query selects; a field added here stays
 * undefined until that query asks for it.
 */
import type { CohortRecord } from './CohortRecord';

/** A message of the home screen. */
export type BulletinRecord = {
  documentId: string;
  title: string | null;
  subtitle: string | null;
  background_type: string | null;
  background_color: string | null;
  text_color: string | null;
  cta: { display_text: string | null; url: string | null } | null;
  media: { title: string | null; image: { url: string } | null } | null;
  cohorts: CohortRecord[] | null;
};
