import type { CmsEntry, CmsRelation } from './CmsEntry';
import type { CmsFile } from './CmsFile';
import type { Segments } from './Segments';

export type CmsBanner = {
  id: number;
  title?: string | null;
  subtitle?: string | null;
  background?: string | null;
  background_image?: CmsRelation<CmsEntry<CmsFile>> | null;
  /** entries separated by ";" */
  tags?: string | null;
  link?: string | null;
  sponsored?: boolean | null;
  /** for whom the banner is; the lists are relations here */
  segments?: BannerSegments | null;
};

type SegmentLists = Omit<Segments, 'segment_logic' | 'graduation_year'>;

export type BannerSegments = Partial<Pick<Segments, 'segment_logic' | 'graduation_year'>> & {
  [List in keyof SegmentLists]?: CmsRelation<{ attributes: Record<string, unknown> }[]> | null;
};

/** The banners of one place on one screen. */
export type BannerEntry = CmsEntry<{
  placement?: { screen?: string | null; screen_placement?: string | null } | null;
  banner?: CmsBanner[] | null;
}>;
