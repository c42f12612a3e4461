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
    <PressToScale aria-label="Go back" hitSlop={12} onPress={customOnPress ?? goBack}>
      <IconIndex.v2.ChevronLeft color={lightTheme.colors.neutrals[400]} />
    </PressToScale>
  );
}

export default SettingsBackArrow;
