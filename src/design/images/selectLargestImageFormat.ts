import type { CmsFileFormat, CmsFileFormats } from '@/core/cms/CmsFile';

/** Null without any formats, undefined when none of them is there. */
export function selectLargestImageFormat(formats: CmsFileFormats | null | undefined): CmsFileFormat | null | undefined {
  if (!formats) return null;
  return formats.large ?? formats.medium ?? formats.small ?? formats.thumbnail ?? undefined;
}
