import { useContext, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { AuthContext } from '@/core/session/AuthContext';
import { IconIndex } from '@/design/assets/IconIndex';
import { ButtonSpinner } from '@/design/buttons/ButtonSpinner';
import { PressToScale } from '@/design/buttons/PressToScale';
import { SettingsBackArrow } from '@/design/buttons/SettingsBackArrow';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { confirm } from '@/platform/confirm';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';

export function SettingsTopBar() {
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

/** The back end has everything of a student except her notes on essays: only they make it a question. */
function useLogOut() {
  const { logout } = useContext(AuthContext);
  const { applicationService } = useNovariPowerSync();
  const [isLeaving, setIsLeaving] = useState(false);

  async function logOut() {
    setIsLeaving(true);
    try {
      const notes = await applicationService.getEssayStats?.().catch(() => undefined);
      const isWanted =
        !notes?.count_of_notes ||
        (await confirm({
          title: 'Delete your essay notes?',
          message: 'Your notes on essays are only on this device. They will be deleted when you log out.',
          confirmText: 'Log Out',
          destructive: true,
        }));
      if (isWanted) await logout();
    } finally {
      setIsLeaving(false);
    }
  }
  return { isLeaving, logOut };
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
