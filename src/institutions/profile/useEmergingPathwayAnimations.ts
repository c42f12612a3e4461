import { useCallback, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import type { SectionPositions } from '@/design/detail/activeSection';
import type { ElementLocation } from '@/design/detail/LocationAwareView';
import { useFlyingHeader } from '@/design/detail/useFlyingHeader';
import type { SectionName } from './sections';

/** Everything on a provider's page that follows its scrolling. */
export function useEmergingPathwayAnimations() {
  const { nameStyle, setNameLayout, ...header } = useFlyingHeader();
  const [emergingPathwayNameDimensions, setEmergingPathwayNameDimensions] = useState<LayoutRectangle>();
  const [sectionPositions, setSectionPositions] = useState<SectionPositions<SectionName>>({});
  const registerSectionLocation = useCallback((section: string, place: ElementLocation) => {
    setSectionPositions((positions) => ({ ...positions, [section]: place }));
  }, []);
  return {
    ...header,
    animatedEmergingPathwayNameTextStyle: nameStyle,
    setEmergingPathwayLayout: setNameLayout,
    emergingPathwayNameDimensions,
    setEmergingPathwayNameDimensions,
    sectionPositions,
    registerSectionLocation,
  };
}
