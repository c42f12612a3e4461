/*
 * Turns a CollectionMember into the strings for its card: a type line, a location and a picture
 * address. Each function branches on type, because schools and other members keep these facts in
 * different fields. Where those fields are empty, the result is an empty string and not undefined.
 */
import { isImage } from '@/design/images/mimeTypes';
import { normalizeMediaItem } from '@/design/images/normalizeMediaItem';
import type { CollectionMember } from '@/services/schools/api/CollectionMember';
import { schoolUtils } from '@/services/schools/schoolUtils';

/** "gapYear_program" is "Gap Year Program". */
const toStartCase = (text: string): string =>
  (text.replace(/([a-z\d])([A-Z])/g, '$1 $2').match(/[\p{L}\d]+/gu) ?? [])
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

export const getTypeLine = ({ type, institutionType }: CollectionMember): string =>
  type === 'school' ? '4-year institution' : toStartCase(institutionType ?? '');

/** A provider may teach in more places than one, or nowhere but online. */
export function getLocation({ type, city, state, locationType, settings }: CollectionMember): string {
  const place = [city, state].filter(Boolean).join(', ');
  // Empty parts are dropped before joining, so a school with a city but no state gets no stray
  // comma.
  if (type === 'school') return [place, schoolUtils.getCampusSettings(settings ?? '', true)].filter(Boolean).join('  ');
  // Here a city without a state isn't enough, and locationType is shown instead.
  return city && state ? place : (locationType ?? '');
}

/** The first picture; videos don't count. */
export function getPicture({ type, imageUrls, imageUrl }: CollectionMember): string {
  // A school's pictures come as one comma-separated string: "a.jpg, b.jpg" gives "a.jpg".
  if (type === 'school') return imageUrls?.split(',')[0]?.trim() ?? '';
  const files = (imageUrl ?? []).flatMap((item) => {
    const media = normalizeMediaItem(item);
    return media && 'media_file' in media ? [media.media_file] : [];
  });
  return files.find((file) => isImage(file.mime))?.url ?? '';
}
