import { useFocusEffect } from 'expo-router';
import { useCallback, useContext } from 'react';
import { NotificationContext } from '@/shell/badges/NotificationContext';
import { ContentCardsFeed } from './ContentCardsFeed';

/** The messages of colleges and programmes. Whoever looks at them has nothing new to be told of. */
export function HighlightsScreen() {
  const { highlightsNotification, setHighlightsNotification } = useContext(NotificationContext);
  useFocusEffect(
    useCallback(() => {
      if (highlightsNotification) setHighlightsNotification(false);
    }, [highlightsNotification, setHighlightsNotification]),
  );
  return <ContentCardsFeed />;
}
