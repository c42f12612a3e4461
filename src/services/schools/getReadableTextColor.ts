import { getContrast } from '@/design/theme/contrast';
import { lightTheme } from '@/design/theme/lightTheme';

const { solidBlack, white } = lightTheme.colors.brand;

/** For text over a school's primary colour: its secondary one if that can be read there, otherwise black or white. */
export function getReadableTextColor({ primary, secondary }: { primary: string; secondary: string }): string {
  if (getContrast(primary, secondary) > 2.5) return secondary;
  return getContrast(primary, solidBlack) >= getContrast(primary, white) ? solidBlack : white;
}
