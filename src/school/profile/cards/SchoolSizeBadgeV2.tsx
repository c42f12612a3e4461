/*
 * Shows the number of students as a gray badge; getSchoolSizeLabel writes the text and also takes
 * null or undefined.
 */
import { IconIndex } from '@/design/assets/IconIndex';
import { BadgeV2, type BadgeV2Props } from '@/design/surfaces/BadgeV2';
import { getSchoolSizeLabel } from './getSchoolSizeLabel';

type Props = {
  /** Full-time undergraduates. */
  students: number | null | undefined;
  size: BadgeV2Props['size'];
};

export function SchoolSizeBadgeV2({ students, size }: Props) {
  return <BadgeV2 size={size} color="gray" IconLeading={IconIndex.v2.UserGroup} label={getSchoolSizeLabel(students)} />;
}
