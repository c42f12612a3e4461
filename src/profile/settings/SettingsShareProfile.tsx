/*
 * A small centred link below the student's name that opens the page for sharing her profile. It
 * goes through `useOpenTabPage` instead of the plain router that the rows of the settings use.
 */
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useOpenTabPage } from '@/shell/navigation/useOpenTabPage';
import { SettingsItemPressable } from './SettingsItemPressable';

const { boldPurple } = lightTheme.colors.brand;

export function SettingsShareProfile() {
  const openTabPage = useOpenTabPage();
  return (
    <SettingsItemPressable
      role="link"
      aria-label="Share Profile"
      hitSlop={12}
      onPress={() => openTabPage('/my-profile/share')}
      style={line}
    >
      <NovariText type="body" size="sm" weight="medium" color={boldPurple}>
        Share Profile
      </NovariText>
      <IconIndex.v2.Share width={14} height={14} color={boldPurple} />
    </SettingsItemPressable>
  );
}

/**
 * May stand below the component, because it is read only when that is drawn, after the module has
 * loaded.
 */
const line = plainStyle({ flexDirection: 'row', alignItems: 'center', gap: lightTheme.spacing.xxs });
