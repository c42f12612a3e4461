/*
 * Draws the tab bar together with the backpack's sheet, both in one area at the foot of the
 * screen. The tabs come from the tab bar store, one icon for each menu group. When the bar is laid
 * out it measures itself in the window, and the tutorial gets the place of the backpack's strip
 * worked out from that.
 */
import { type ComponentRef, memo, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { BACKPACK_HANDLE_HEIGHT } from '@/backpack/backpackConstants';
import { BackpackSheet } from '@/backpack/sheet/BackpackSheet';
import { useBackpackCounting } from '@/backpack/useBackpackCounting';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { useExploreTutorialOptional } from '@/explore/tutorial/ExploreTutorialProvider';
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
  const bar = useRef<ComponentRef<typeof View>>(null);
  const tutorial = useExploreTutorialOptional();
  // the tutorial shows the backpack's strip, which lies right above the bar
  const reportStrip = () =>
    bar.current?.measureInWindow((x, y, width) => {
      const height = BACKPACK_HANDLE_HEIGHT;
      // A width of 0 is no usable measurement, so it doesn't replace an earlier one. The strip
      // borrows the bar's `x` and `width` and ends where the bar begins: with the bar at y 700, a
      // handle 30 high would be reported at 670.
      if (width > 0) tutorial?.setMeasurement('backpackTab', { x, y: y - height, width, height });
    });
  useBackpackCounting();

  return (
    <View style={styles.area}>
      <BackpackSheet />
      <View ref={bar} onLayout={reportStrip} style={styles.bar}>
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
  area: { position: 'relative' },
  bar: {
    ...shadowStyle,
    zIndex: 2,
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  // The height includes the padding, so a larger inset leaves the tabs less room and doesn't make
  // the row taller. The margin is added outside the row but within the white bar, which therefore
  // reaches down behind the system's buttons.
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
