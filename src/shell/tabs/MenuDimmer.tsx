/*
 * Follows the tab bar store: any opened menu fades a full-size layer in, and none fades it out
 * again. The layer itself stays mounted for the way out, while its pressable exists only as long
 * as a menu is open.
 */
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { useBottomTabBarStore } from './useBottomTabBarStore';

/**
 * The appended `99` is a hex alpha, 153 of 255 or 60%, so the theme's black has to be a six-digit
 * hex string.
 */
const dimmer = { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: `${lightTheme.colors.brand.solidBlack}99` };

/** Darkens pages and tab bar while a tab's menu is open; a press on it only closes the menu. */
export function MenuDimmer() {
  const isOpen = useBottomTabBarStore(({ openedMenu }) => openedMenu !== undefined);
  const setOpenedMenu = useBottomTabBarStore((store) => store.setOpenedMenu);
  return (
    <Animated.View
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[dimmer, cssTransition('opacity', { opacity: isOpen ? 1 : 0 }, { duration: 200 })]}
    >
      {isOpen && (
        <Pressable
          role="button"
          aria-label="Close menu"
          style={StyleSheet.absoluteFill}
          onPress={() => setOpenedMenu()}
        />
      )}
    </Animated.View>
  );
}
