import { useRouter } from 'expo-router';
import { IconIndex } from '@/design/assets/IconIndex';
import { lightTheme } from '@/design/theme/lightTheme';
import { PressToScale } from './PressToScale';

/** The back arrow of settings-like screens. */
export function SettingsBackArrow({ customOnPress }: { customOnPress?: () => void }) {
  const router = useRouter();
  // opened by a link, the screen has nothing behind it: the arrow then leads home
  const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));

  return (
    <PressToScale aria-label="Go back" hitSlop={12} onPress={customOnPress ?? goBack} style={arrow}>
      <IconIndex.v2.ChevronLeft color={lightTheme.colors.neutrals[400]} />
    </PressToScale>
  );
}

// in a column it would take the whole width, and a press anywhere beside it would lead back
const arrow = { alignSelf: 'flex-start' } as const;

export default SettingsBackArrow;
