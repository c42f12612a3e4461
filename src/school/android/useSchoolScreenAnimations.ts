/*
 * Runs the shared flying header with this page's section names and renames its name and
 * back-button values for the school page. Whatever else the hook returns passes through the rest
 * object unchanged.
 */
import { useFlyingHeader } from '@/design/detail/useFlyingHeader';
import type { SectionName } from './scrollRules';

/** Everything on the school's page that follows its scrolling. */
export function useSchoolScreenAnimations() {
  const { nameStyle, nameProgress, setNameLayout, nameSize, setNameSize, backButtonStyle, ...header } =
    useFlyingHeader<SectionName>();
  return {
    ...header,
    animatedSchoolNameTextStyle: nameStyle,
    schoolNameTextTransitionProgress: nameProgress,
    setSchoolNameLayout: setNameLayout,
    schoolNameDimensions: nameSize,
    setSchoolNameDimensions: setNameSize,
    animatedBackButtonStyle: backButtonStyle,
  };
}
