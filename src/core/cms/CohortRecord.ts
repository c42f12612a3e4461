import type { Segments } from './Segments';

/** A named group of students that content can be meant for. */
export type CohortRecord = {
  name: string | null;
  description?: string | null;
  createdAt?: string;
  segments: Partial<Segments> | null;
};
