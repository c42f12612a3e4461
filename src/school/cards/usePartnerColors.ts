import { useMemo } from 'react';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSchoolData } from '@/school/profile/SchoolContext';

const PLAIN = { glass: lightTheme.colors.brand.boldPurple, button: '#4A4A4A' };

/** The colours of the buttons around the cards: a partner school's own, or white with our ink. */
export function usePartnerColors(variant: keyof typeof PLAIN = 'glass') {
  const { schoolData, schoolColors } = useSchoolData({ schoolDataGuaranteed: true });
  const { lighter, darker } = schoolColors;
  // a partner whose colours are missing or equal would have invisible icons
  const isPartnered = Boolean(schoolData.verified) && lighter.toLowerCase() !== darker.toLowerCase();

  return useMemo(
    () =>
      isPartnered
        ? { isPartnered, backgroundColor: darker, foregroundColor: lighter }
        : { isPartnered, backgroundColor: 'white', foregroundColor: PLAIN[variant] },
    [isPartnered, lighter, darker, variant],
  );
}
