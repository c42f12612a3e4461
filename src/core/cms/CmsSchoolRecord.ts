import type { CmsNamedFile } from './CmsFile';
import type { CmsMediaItem } from './CmsMediaItem';

export type CmsMajor = { id: string; display_title: string | null; school_major_code: string | null };

/** What a school asks of a student on its fast track, and what it gives. */
export type CmsFastTrack = {
  documentId: string;
  /** class standings; empty or missing: juniors and seniors */
  eligible_grades: string[] | null;
  for_school: unknown;
  acceptance_video: CmsNamedFile | null;
  acceptance_criterion: {
    id: string;
    criterion_type: string | null;
    minimum_threshold: number | null;
    class_standing_modifier: string | null;
    modifier_minimum: number | null;
  }[];
  scholarship_points_criterion: {
    id: string;
    criterion_type: string | null;
    minValue: number | null;
    maxValue: number | null;
    points: number | null;
    class_standing_modifier: string | null;
  }[];
  scholarship_tiers: {
    id: string;
    display_name: string | null;
    amount: number | null;
    points_threshold: number | null;
  }[];
  requested_data: { id: string; name: string | null; data_type: string | null; is_required: boolean | null }[];
};

/** What the content service adds to a school. */
export type CmsSchoolRecord = {
  inun_id: number | string;
  logo: CmsNamedFile | null;
  school_major: { majors: CmsMajor[] } | null;
  fast_track: CmsFastTrack | null;
  media_gallery: { forSchool: unknown; media: CmsMediaItem[] | null } | null;
};
