import { Tabs } from 'expo-router';
import { View } from 'react-native';
import { CustomTabBarWithBackpack } from './CustomTabBarWithBackpack';
import { MenuDimmer } from './MenuDimmer';
import { useBottomTabBarStore } from './useBottomTabBarStore';
import { usePrefetchQueriesOnForeground } from './usePrefetchQueriesOnForeground';

const renderTabBar = () => <CustomTabBarWithBackpack />;

/** The main pages and the bar that leads to them. */
export function TabsLayout() {
  const menuGroups = useBottomTabBarStore((store) => store.menuGroups);
  usePrefetchQueriesOnForeground();

  return (
    <View style={{ flex: 1 }}>
      {/* back leads to the tab that the student came from; the first page of the app isn't the first tab */}
      <Tabs backBehavior="history" screenOptions={{ headerShown: false }} tabBar={renderTabBar}>
        {menuGroups.map(({ key }) => (
          <Tabs.Screen key={`btb-${key}`} name={key} />
        ))}
        <Tabs.Screen name="my-profile" options={{ href: null }} />
      </Tabs>
      <MenuDimmer />
    </View>
  );
}
