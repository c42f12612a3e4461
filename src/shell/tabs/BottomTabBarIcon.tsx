/*
 * Draws a tab's icon, with a dot on it when something is new. The dot depends on the
 * `notification` prop or, for the schools, on a count above zero from the context. The shake is
 * started by an event instead, without a change of props.
 */
import { useContext, useEffect } from 'react';
import Animated from 'react-native-reanimated';
import type { Icon } from '@/design/assets/IconIndex';
import { useShakeAnimation } from '@/design/motion/useShakeAnimation';
import { lightTheme } from '@/design/theme/lightTheme';
import { NotificationContext } from '../badges/NotificationContext';
import { EventHandler } from '../events/EventHandler';
import { NOVARI_EVENTS } from '../events/NOVARI_EVENTS';
import { BadgeDot } from './BadgeDot';

type Props = { tabId: string; Icon: Icon; color: string; notification: boolean };

/** The icon of a tab. That of the schools shakes when new recommendations arrive. */
export function BottomTabBarIcon({ tabId, Icon, color, notification }: Props) {
  const { matchesCycleNotification } = useContext(NotificationContext);
  const { start, rStyle } = useShakeAnimation({ duration: 300, angle: 25 });
  const isSchools = tabId === 'schools';

  useEffect(() => {
    // Hooks must run for every tab, so the choice of the schools is made inside the effect.
    if (!isSchools) return;
    EventHandler.on(NOVARI_EVENTS.NEW_MATCHES_EXPECTED, start);
    // Removal needs the very function that was added; when `start` changes, the old one is taken
    // off before the new one is added.
    return () => EventHandler.removeListener(NOVARI_EVENTS.NEW_MATCHES_EXPECTED, start);
  }, [isSchools, start]);

  return (
    <Animated.View style={rStyle}>
      <Icon color={color} />
      {(notification || (isSchools && matchesCycleNotification > 0)) && <BadgeDot size={lightTheme.spacing.xs} />}
    </Animated.View>
  );
}
