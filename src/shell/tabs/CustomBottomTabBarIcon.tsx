/*
 * Turns a menu group into a tab button that opens either its menu or a page. The outer component
 * follows the path and reduces it to two booleans, so the memoized button skips the changes of
 * page that leave both as they were. Which menu is open lies in a shared store as a single key, so
 * two tabs can't both count as open. A tab with items also measures its place in the window and
 * hands it to its Menu.
 */
import { router, usePathname } from 'expo-router';
import { type ComponentRef, memo, useRef, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { useBackpackStore } from '@/backpack/useBackpackStore';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariText } from '@/design/text/NovariText';
import { BottomTabBarIcon } from './BottomTabBarIcon';
import { Menu } from './Menu';
import { getRoutes, type MenuGroup } from './menuGroups';
import { useBottomTabBarStore } from './useBottomTabBarStore';
import { useHasNotification } from './useNavigationNotificationStore';

/** One button of the tab bar. Every change of page asks for its state, but only a new state draws it again. */
export function CustomBottomTabBarIcon({ menuGroup }: { menuGroup: MenuGroup }) {
  const path = usePathname();
  // The slash keeps apart keys that begin alike: for "schools", "/schools" and "/schools/list" are
  // active, but "/schoolsearch" isn't.
  const isActive = path === `/${menuGroup.key}` || path.startsWith(`/${menuGroup.key}/`);
  // A page below the tab's route makes the tab active without being in front, as that takes the
  // exact path.
  return <TabButton menuGroup={menuGroup} isActive={isActive} isInFront={path === menuGroup.route} />;
}

type Props = {
  menuGroup: MenuGroup;
  /** One of the tab's pages shows. */
  isActive: boolean;
  /** The page that the tab leads to shows already. */
  isInFront: boolean;
};

const TabButton = memo(function TabButton({ menuGroup, isActive, isInFront }: Props) {
  const { key, name, icon, items } = menuGroup;
  const color = isActive ? ColorIndex.primary : ColorIndex.grey2;
  const hasNotification = useHasNotification(getRoutes(menuGroup));
  // The selector yields a boolean, so a change of menu redraws only the tabs whose own answer
  // flips.
  const isMenuOpen = useBottomTabBarStore(({ openedMenu }) => openedMenu === key);
  const setOpenedMenu = useBottomTabBarStore((store) => store.setOpenedMenu);
  const tab = useRef<ComponentRef<typeof View>>(null);
  const [layout, setLayout] = useState<LayoutRectangle>();
  // onLayout reports a place relative to the parent, so the place in the window has to be measured
  // separately. Until that answers, `layout` is undefined.
  const measure = () => tab.current?.measureInWindow((x, y, width, height) => setLayout({ x, y, width, height }));

  const open = () => {
    // Any press on a tab folds the backpack, whether a menu or a page follows.
    useBackpackStore.getState().setExpanded(false);
    if (menuGroup.items) {
      setOpenedMenu(key);
      return;
    }
    setOpenedMenu();
    // A press on the tab whose page already shows leads to its hub. Without a hub, or from any
    // other page, it leads to the tab's page.
    router.navigate((isInFront && menuGroup.hub) || menuGroup.page);
  };

  return (
    <View ref={tab} onLayout={items && measure} style={{ flex: 1, alignSelf: 'stretch' }}>
      <PressToScale
        role="tab"
        aria-selected={isActive}
        aria-expanded={items && isMenuOpen}
        onPress={open}
        style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}
      >
        <BottomTabBarIcon tabId={key} Icon={icon} color={color} notification={hasNotification} />
        <NovariText type="body" size="sm" weight="medium" color={color} numberOfLines={1} maxFontSizeMultiplier={1.3}>
          {name}
        </NovariText>
      </PressToScale>
      {items && <Menu layout={layout} menuGroup={menuGroup} />}
    </View>
  );
});
