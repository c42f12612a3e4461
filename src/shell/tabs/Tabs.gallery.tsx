import { View } from 'react-native';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { EventHandler } from '../events/EventHandler';
import { NOVARI_EVENTS } from '../events/NOVARI_EVENTS';
import { CustomTabBarWithBackpack } from './CustomTabBarWithBackpack';
import { useNavigationNotificationStore } from './useNavigationNotificationStore';

function Gallery() {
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
      <View style={{ marginHorizontal: -16 }}>
        <CustomTabBarWithBackpack />
      </View>
    </View>
  );
}

export default { title: 'Tab bar', Gallery };
