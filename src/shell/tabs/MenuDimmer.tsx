import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { useBottomTabBarStore } from './useBottomTabBarStore';

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
const dimmer = { ...fill, zIndex: 1, backgroundColor: `${lightTheme.colors.brand.solidBlack}99` };

/** Darkens pages and tab bar while a tab's menu is open; a press on it only closes the menu. */
export function MenuDimmer() {
  const isOpen = useBottomTabBarStore(({ openedMenu }) => openedMenu !== undefined);
  const setOpenedMenu = useBottomTabBarStore((store) => store.setOpenedMenu);
  return (
    <Animated.View
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[dimmer, cssTransition('opacity', { opacity: isOpen ? 1 : 0 }, { duration: 200 })]}
    >
      {isOpen && <Pressable role="button" aria-label="Close menu" style={fill} onPress={() => setOpenedMenu()} />}
    </Animated.View>
  );
}
