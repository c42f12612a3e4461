import { memo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { CustomBottomTabBarIcon } from './CustomBottomTabBarIcon';
import { useBottomTabBarStore } from './useBottomTabBarStore';
import { useLift } from './useLift';
import { useNavigationMode } from './useNavigationMode';

/** The bar at the foot of the app's main pages. */
export const CustomTabBarWithBackpack = memo(function CustomTabBarWithBackpack() {
  const menuGroups = useBottomTabBarStore((store) => store.menuGroups);
  const { bottom } = useSafeAreaInsets();
  const { is3ButtonNavigation } = useNavigationMode();
  const lift = useLift();

  return (
    <View style={styles.area}>
      <View style={styles.bar}>
        <View role="tablist" style={styles.row(is3ButtonNavigation ? bottom / 2 : bottom, lift)}>
          {menuGroups.map((menuGroup) => (
            <CustomBottomTabBarIcon key={`btb-${menuGroup.key}`} menuGroup={menuGroup} />
          ))}
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create(({ colors, radius, spacing }, { breakpoint }) => ({
  // shows in the bar's round corners
  area: { position: 'relative', backgroundColor: colors.brand.white },
  bar: {
    ...shadowStyle,
    zIndex: 2,
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  row: (paddingBottom: number, marginBottom: number) => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: (breakpoint === 'iPhoneSE' ? 60 : 70) + spacing.xxs,
    paddingBottom,
    marginBottom,
    borderTopWidth: 1,
    borderTopColor: colors.neutrals[200],
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
  }),
}));
