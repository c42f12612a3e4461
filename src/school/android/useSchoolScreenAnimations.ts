import { useCallback, useMemo, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { debounce } from '@/core/utils/debounce';
import type { SectionPositions } from '@/design/detail/activeSection';
import type { ElementLocation } from '@/design/detail/LocationAwareView';
import { useFlyingHeader } from '@/design/detail/useFlyingHeader';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SectionName } from './scrollRules';

/** From this length on the header shows the school's short name. */
const LONG_NAME = 20;
/** On its way up, the name becomes short here. */
const SHORT_FROM = 0.6;
/** Milliseconds, so that a page that is moved to and fro doesn't flicker. */
const PAUSE = 200;

/** Everything on the school's page that follows its scrolling. */
export function useSchoolScreenAnimations() {
  const { NAME, NOVARI_NAME_SHORT } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  const header = useFlyingHeader();
  const { nameProgress } = header;

  const [schoolNameDimensions, setSchoolNameDimensions] = useState<LayoutRectangle>();
  const [sectionPositions, setSectionPositions] = useState<SectionPositions<SectionName>>({});
  const registerSectionLocation = useCallback((name: string, layout: ElementLocation) => {
    setSectionPositions((positions) => ({ ...positions, [name as SectionName]: layout }));
  }, []);

  const [isNameInHeader, setIsNameInHeader] = useState(false);
  const settleName = useMemo(() => debounce(setIsNameInHeader, PAUSE), []);
  const changeName = useCallback((isInHeader: boolean) => settleName(isInHeader), [settleName]);
  useAnimatedReaction(
    () => nameProgress.value >= SHORT_FROM,
    (isInHeader, before) => {
      if (isInHeader !== (before ?? false)) scheduleOnRN(changeName, isInHeader);
    },
  );
  const fullName = NAME ?? '';

  return {
    ...header,
    currentSchoolName: isNameInHeader && fullName.length >= LONG_NAME ? NOVARI_NAME_SHORT || fullName : fullName,
    schoolNameDimensions,
    setSchoolNameDimensions,
    sectionPositions,
    registerSectionLocation,
  };
}
