/*
 * Types a lesson whose fields lie directly on the record, not under `attributes`. Only its id and
 * two timestamps are sure to be there, so a reader must cope with null in every text.
 */
import type { CmsNamedFile } from './CmsFile';

type LessonText = string | null;

export type LessonRecord = {
  documentId: string;
  lesson_key: string | null;
  title: string | null;
  subtitle: string | null;
  media:
    | (CmsNamedFile & {
        documentId: string;
        hash: string | null;
        provider: string | null;
        /**
         * Left `unknown`, so code has to check its shape before reading from it.
         */
        provider_metadata: unknown;
        createdAt: string;
        updatedAt: string;
        publishedAt: string | null;
      })
    | null;
  prompt_category: { category: string | null } | null;
  lesson_learn_more: LessonText;
  lesson_impact: LessonText;
  lesson_impact_md: LessonText;
  lesson_maybe_you: LessonText;
  lesson_outcomes: LessonText;
  lesson_overheard: LessonText;
  lesson_why_it_matters: LessonText;
  lesson_you_should_know: LessonText;
  createdAt: string;
  updatedAt: string;
  publishedAt: string | null;
};
