/*
 * Holds the way back on the left and the log-out on the right. `useLogOut` does the work and asks
 * its question; the bar only shows that it is under way.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ButtonSpinner } from '@/design/buttons/ButtonSpinner';
import { PressToScale } from '@/design/buttons/PressToScale';
import { SettingsBackArrow } from '@/design/buttons/SettingsBackArrow';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useLogOut } from './useLogOut';

export function SettingsTopBar() {
  // `isLeaving` is true from the press until the log-out has ended, was declined or failed, the
  // time of the question included. Meanwhile the button is disabled, so a second press can't start
  // another run, and the spinner takes the icon's place.
  const { isLeaving, logOut } = useLogOut();
  return (
    <View style={styles.bar}>
      <SettingsBackArrow />
      <PressToScale aria-label="Log Out" hitSlop={12} style={line} disabled={isLeaving} onPress={() => void logOut()}>
        <NovariText type="body" size="sm" weight="medium">
          Log Out
        </NovariText>
        {isLeaving ? (
          <ButtonSpinner color={lightTheme.colors.brand.boldPurple} />
        ) : (
          <IconIndex.v2.LogOut width={20} height={20} color={lightTheme.colors.brand.solidBlack} />
        )}
      </PressToScale>
    </View>
  );
}

const line = plainStyle({ flexDirection: 'row', alignItems: 'center', gap: lightTheme.spacing.xxs });

const styles = StyleSheet.create(({ spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.sm,
  },
}));
