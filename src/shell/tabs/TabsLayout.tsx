import { Tabs } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useBackpackCaches } from '@/backpack/useBackpackCaches';
import { CheckInProvider } from '@/checkins/CheckInProvider';
import { ExploreTutorialProvider } from '@/explore/tutorial/ExploreTutorialProvider';
import { TutorialOverlayContainer } from '@/explore/tutorial/TutorialOverlayContainer';
import { RecsFeedbackManager } from '@/feed/feedback/RecsFeedbackManager';
import { SavedListReader } from '@/lists/saves/SavedListReader';
import { CustomTabBarWithBackpack } from './CustomTabBarWithBackpack';
import { MenuDimmer } from './MenuDimmer';
import { useBottomTabBarStore } from './useBottomTabBarStore';
import { usePrefetchQueriesOnForeground } from './usePrefetchQueriesOnForeground';

const renderTabBar = () => <CustomTabBarWithBackpack />;

/**
 * The main pages and the bar that leads to them. From a page above them come back with `useOpenTabPage`: `replace` and
 * `navigate` would lay a second bar over the first.
 */
export function TabsLayout() {
  const menuGroups = useBottomTabBarStore((store) => store.menuGroups);
  usePrefetchQueriesOnForeground();
  useBackpackCaches();

  return (
    <CheckInProvider>
      <ExploreTutorialProvider>
        <View style={styles.page}>
          {/* back leads to the tab that the student came from; the first page of the app isn't the first tab */}
          <Tabs backBehavior="history" screenOptions={{ headerShown: false }} tabBar={renderTabBar}>
            {menuGroups.map(({ key }) => (
              <Tabs.Screen key={`btb-${key}`} name={key} />
            ))}
            <Tabs.Screen name="my-profile" options={{ href: null }} />
          </Tabs>
          <MenuDimmer />
          <TutorialOverlayContainer />
          <RecsFeedbackManager />
          <SavedListReader />
        </View>
      </ExploreTutorialProvider>
    </CheckInProvider>
  );
}

const styles = StyleSheet.create({
  // the backpack's sheet reaches below the screen: a browser would move the whole page up when something gets the focus
  page: { flex: 1, _web: { overflow: 'clip' } },
});
