import type { SchoolRecord } from '@/services/entities/SchoolRecord';

export type EssayKind = 'portal' | 'supplemental';

type StoredEssay = {
  id: number;
  prompt: string;
  word_count?: number | null;
  supplemental_slot?: number;
  requirement_type?: string;
  condition_detail?: string | null;
};

/** A place to hand in applications, shared by many schools, with the essays that it asks for. */
export type EssayPortal = {
  id: number;
  portal_name: string;
  essay_count?: number;
  application_essays: StoredEssay[];
};

/** A school, and what it asks of an applicant. Deadlines are calendar days. */
export type ApplicationRequirementsRow = Omit<SchoolRecord, 'saved'> & {
  inun_id: number;
  supplemental_count: number | null;
  nested_portal_essays: EssayPortal[] | null;
  supplemental_essays: StoredEssay[] | null;
  app_fee_domestic: number | null;
  app_fee_international: number | null;
  teacher_rec_count: number | null;
  counselor_rec: boolean | null;
  rolling_deadline: boolean | null;
  priority: string | null;
  regular_deadline: string | null;
  ea_1_dt: string | null;
  ea_2_dt: string | null;
  ed_1_dt: string | null;
  ed_2_dt: string | null;
  requirements_payload: unknown;
};

export type ApplicationEssay = {
  id: number;
  inun_id: number;
  essay_portal_or_supplemental: EssayKind;
  prompt: string;
  word_count: number;
  supplement_slot?: number;
  requirement_type?: string;
  condition_detail?: string | null;
};

export type ApplicationRequirementsResult<Row = ApplicationRequirementsRow, Essay = ApplicationEssay> = {
  ApplicationRequirementsData: Row[];
  /** Portal essays too, in spite of the name. */
  SupplementalEssays: Essay[];
  totalApplicationFees: number;
};
