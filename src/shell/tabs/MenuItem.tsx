/*
 * Shows one page of a tab's menu and leads to it. The current path decides whether the row is
 * marked, the notification store whether its icon has a dot, and a press reports to analytics,
 * navigates and closes the menu through the tab bar store.
 */
import { router, usePathname } from 'expo-router';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { BadgeDot } from './BadgeDot';
import type { MenuEntry } from './menuGroups';
import { useBottomTabBarStore } from './useBottomTabBarStore';
import { useHasNotification } from './useNavigationNotificationStore';

const { boldPurple, lightPurple } = lightTheme.colors.brand;

/** One row of a tab's menu. */
export function MenuItem({ name, route, icon: Icon, menuGroup }: Omit<MenuEntry, 'key'> & { menuGroup: string }) {
  const path = usePathname();
  // A part of the path is enough here, so a page below the route, such as `/explore/games/12`,
  // marks the Games row too.
  const isActive = path.includes(route);
  const color = isActive ? boldPurple : lightPurple;
  const hasNotification = useHasNotification([route]);
  const setOpenedMenu = useBottomTabBarStore((store) => store.setOpenedMenu);

  const open = () => {
    BrazeCustomEvents.fabClicked({ itemName: name, route, menuGroup });
    // Unlike the marking, this compares the whole path: from `/explore/games/12` a press still
    // goes to `/explore/games`, while on that page itself it only closes the menu.
    if (path !== route) router.navigate(route);
    setOpenedMenu();
  };

  return (
    <Pressable
      role="menuitem"
      aria-selected={isActive}
      onPress={open}
      style={({ pressed }) => [styles.row, (isActive || pressed) && styles.marked]}
    >
      <View>
        <Icon width={18} height={18} color={color} />
        {hasNotification && <BadgeDot size={9} />}
      </View>
      <NovariText type="body" size="md" weight="medium" color={color}>
        {name}
      </NovariText>
    </Pressable>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.xs,
    minHeight: 44,
    paddingHorizontal: theme.spacing.xs,
    borderRadius: theme.radius.mdlg,
  },
  marked: { backgroundColor: theme.colors.brand.lightBlue },
}));
