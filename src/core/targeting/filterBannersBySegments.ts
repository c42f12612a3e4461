import type { BannerEntry, BannerSegments } from '@/core/cms/BannerEntry';
import { getSegmentChecks, type ReadList, safeMap } from './getSegmentChecks';
import type { SegmentProfile } from './SegmentProfile';

function checkSegments(segments: BannerSegments, profile: SegmentProfile): boolean {
  const read: ReadList = (list, attribute) => safeMap(segments[list]?.data, ({ attributes }) => attributes[attribute]);
  const checks = getSegmentChecks(
    { graduationYears: segments.graduation_year, read, ethnicityAttribute: 'code' },
    profile,
  );
  if (segments.segment_logic === 'AND') return checks.every(Boolean);
  if (segments.segment_logic === 'OR') return checks.some(Boolean);
  // banners know no exclusion: "NOT_ANY" means everybody here, unlike in a cohort
  return true;
}

/** Every entry, with those of its banners that are for this student. */
export function filterBannersBySegments(entries: BannerEntry[], profile?: SegmentProfile | null): BannerEntry[] {
  return entries.map((entry) => ({
    ...entry,
    attributes: {
      ...entry.attributes,
      banner:
        entry.attributes.banner?.filter(
          ({ segments }) => !segments || (!!profile && checkSegments(segments, profile)),
        ) ?? null,
    },
  }));
}
