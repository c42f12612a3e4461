/*
 * Puts the tab bar on a stage of fixed height, with two buttons that change its state from
 * outside. One emits the event for expected matches, the other writes a count straight into the
 * notification store that the menu rows read.
 */
import { View } from 'react-native';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { EventHandler } from '../events/EventHandler';
import { NOVARI_EVENTS } from '../events/NOVARI_EVENTS';
import { CustomTabBarWithBackpack } from './CustomTabBarWithBackpack';
import { useNavigationNotificationStore } from './useNavigationNotificationStore';

function Gallery() {
  // The route has to equal a menu entry's `route`, since the counts are looked up by that string.
  // A count is replaced, not added to, so pressing twice leaves it at 1.
  const setNotification = useNavigationNotificationStore((store) => store.setNotification);
  return (
    <View style={{ gap: 16 }}>
      <NovariText type="body" size="sm" weight="regular">
        The menu opens at the foot of the window.
      </NovariText>
      <NovariButton
        type="secondary"
        size="sm"
        title="New matches"
        onPress={() => EventHandler.emit(NOVARI_EVENTS.NEW_MATCHES_EXPECTED)}
      />
      <NovariButton
        type="secondary"
        size="sm"
        title="A new game"
        onPress={() => setNotification({ route: '/explore/games', value: 1 })}
      />
      <View style={stage}>
        <CustomTabBarWithBackpack />
      </View>
    </View>
  );
}

/** The backpack slides up over the page above the bar, and waits below the screen's lower edge. */
const stage = { height: 720, marginHorizontal: -16, justifyContent: 'flex-end', overflow: 'hidden' } as const;

export default { title: 'Tab bar', Gallery };
