import { Portal } from '@gorhom/portal';
import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { useBackPress } from '@/platform/useBackPress';
import { useHeldFocus } from '@/platform/useHeldFocus';
import { getMenuLeft, MENU_WIDTH } from './getMenuLeft';
import { MenuItem } from './MenuItem';
import type { MenuGroup } from './menuGroups';
import { SpringView } from './SpringView';
import { useBottomTabBarStore } from './useBottomTabBarStore';
import { useLift } from './useLift';

const cardSpring = { damping: 40, stiffness: 350, mass: 3 };
const rowSpring = { damping: 26, stiffness: 170, mass: 1 };
const ROW_DELAY = 40;
/** From the screen's lower edge, or from the system's buttons */
const BOTTOM = 96;

type Props = {
  /** Where the tab is in the window, once it is known */
  layout?: LayoutRectangle;
  menuGroup: MenuGroup;
};

/** The pages of a tab, in a card that springs up from it over everything else. */
export function Menu({ layout, menuGroup: { key, name, items = [] } }: Props) {
  const isOpen = useBottomTabBarStore(({ openedMenu }) => openedMenu === key);
  const setOpenedMenu = useBottomTabBarStore((store) => store.setOpenedMenu);
  const [isDrawn, setIsDrawn] = useState(false);
  if (isOpen && !isDrawn) setIsDrawn(true);
  const { width } = useWindowDimensions();
  const lift = useLift();
  useBackPress(isOpen, () => setOpenedMenu());
  useCloseWithPage(() => setOpenedMenu());

  if (!layout || !isDrawn) return null;
  return (
    <Portal hostName="root">
      <SpringView
        isShown={isOpen}
        from={{ scale: 0.75, shift: 10 }}
        to={{ scale: 0.75, shift: 50 }}
        spring={cardSpring}
        onHidden={() => setIsDrawn(false)}
        style={{ position: 'absolute', left: getMenuLeft(layout, width), bottom: BOTTOM + lift }}
      >
        <Card name={name} isOpen={isOpen}>
          {items.map(({ key: itemKey, ...item }, row) => (
            <SpringView
              key={itemKey}
              isShown={isOpen}
              from={{ scale: 0.9, shift: 20 }}
              to={{ scale: 0.9, shift: 10 }}
              spring={rowSpring}
              delay={row * ROW_DELAY}
            >
              <MenuItem {...item} menuGroup={key} />
            </SpringView>
          ))}
        </Card>
      </SpringView>
    </Portal>
  );
}

/** Keyboard and screen reader are in here while the menu is open: it lies far from its tab in their order. */
function Card({ name, isOpen, children }: { name: string; isOpen: boolean; children: ReactNode }) {
  return (
    <View ref={useHeldFocus(isOpen)} role="menu" aria-label={name} style={styles.card}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  card: {
    ...shadowStyle,
    minWidth: MENU_WIDTH,
    padding: theme.spacing.xs,
    borderRadius: theme.radius.xl,
    backgroundColor: theme.colors.brand.white,
  },
}));
