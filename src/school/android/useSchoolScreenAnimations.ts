import { useCallback, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import type { SectionPositions } from '@/design/detail/activeSection';
import type { ElementLocation } from '@/design/detail/LocationAwareView';
import { useFlyingHeader } from '@/design/detail/useFlyingHeader';
import type { SectionName } from './scrollRules';

/** Everything on the school's page that follows its scrolling. */
export function useSchoolScreenAnimations() {
  const { nameStyle, nameProgress, setNameLayout, backButtonStyle, ...header } = useFlyingHeader();
  const [schoolNameDimensions, setSchoolNameDimensions] = useState<LayoutRectangle>();
  const [sectionPositions, setSectionPositions] = useState<SectionPositions<SectionName>>({});
  const registerSectionLocation = useCallback((name: string, layout: ElementLocation) => {
    setSectionPositions((positions) => ({ ...positions, [name as SectionName]: layout }));
  }, []);
  return {
    ...header,
    animatedSchoolNameTextStyle: nameStyle,
    schoolNameTextTransitionProgress: nameProgress,
    setSchoolNameLayout: setNameLayout,
    animatedBackButtonStyle: backButtonStyle,
    schoolNameDimensions,
    setSchoolNameDimensions,
    sectionPositions,
    registerSectionLocation,
  };
}
