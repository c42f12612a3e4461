import { type Icon, IconIndex } from '@/design/assets/IconIndex';

/** The areas of study, as they stand before the "_" of a program's code. */
export const AcademicIconIndex: Record<string, Icon> = {
  art: IconIndex.Palette,
  business: IconIndex.Briefcase,
  communications: IconIndex.Megaphone,
  computerscience: IconIndex.Monitor,
  education: IconIndex.GraduationCap,
  engineering: IconIndex.Wrench,
  health: IconIndex.Stethoscope,
  humanities: IconIndex.Scroll,
  mathematics: IconIndex.Sigma,
  naturalsciences: IconIndex.Leaf,
  socialsciences: IconIndex.Users,
};

/** "Engineering_Civil" has the icon of engineering. */
export function getAcademicIconByCode(code: string): Icon | undefined {
  const area = code.split('_')[0]?.toLowerCase() ?? '';
  // a plain record also has what every object inherits, such as "constructor"
  return Object.hasOwn(AcademicIconIndex, area) ? AcademicIconIndex[area] : undefined;
}
