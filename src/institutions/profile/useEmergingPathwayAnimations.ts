/*
 * Wraps the shared flying header for this page: four of its members get names that speak of the
 * provider, and the rest pass through unchanged.
 */
import { useFlyingHeader } from '@/design/detail/useFlyingHeader';
import type { SectionName } from './sections';

/** Everything on a provider's page that follows its scrolling. */
export function useEmergingPathwayAnimations() {
  const { nameStyle, setNameLayout, nameSize, setNameSize, ...header } = useFlyingHeader<SectionName>();
  return {
    ...header,
    animatedEmergingPathwayNameTextStyle: nameStyle,
    setEmergingPathwayLayout: setNameLayout,
    emergingPathwayNameDimensions: nameSize,
    setEmergingPathwayNameDimensions: setNameSize,
  };
}
