import { type ComponentProps, useMemo, useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { debounce } from '@/core/utils/debounce';
import { FlyingName } from '@/design/detail/FlyingName';
import { useSchoolData } from '@/school/profile/SchoolContext';

/** From this length on the header shows the school's short name. */
const LONG_NAME = 20;
/** On its way up, the name becomes short here. */
const SHORT_FROM = 0.6;
/** Milliseconds, so that a page that is moved to and fro doesn't flicker. */
const PAUSE = 200;

/** The school's name, a long one in its short form once it is in the header. */
export function AnimatedSchoolName(props: Omit<ComponentProps<typeof FlyingName>, 'children'>) {
  const { NAME, NOVARI_NAME_SHORT } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  const { progress } = props;

  // kept here and not by the page, which would be drawn anew in the middle of its scrolling
  const [isInHeader, setIsInHeader] = useState(false);
  const settle = useMemo(() => {
    const change = debounce(setIsInHeader, PAUSE);
    return (next: boolean) => change(next);
  }, []);
  useAnimatedReaction(
    () => progress.value >= SHORT_FROM,
    (next, before) => {
      if (next !== (before ?? false)) scheduleOnRN(settle, next);
    },
  );
  const fullName = NAME ?? '';
  const isShort = isInHeader && fullName.length >= LONG_NAME;
  const currentSchoolName = isShort ? NOVARI_NAME_SHORT || fullName : fullName;
  return <FlyingName {...props}>{currentSchoolName}</FlyingName>;
}
