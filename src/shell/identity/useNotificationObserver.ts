import { type Href, router } from 'expo-router';
import { useEffect } from 'react';
import { notifications } from '@/platform/notifications';
import type { NotificationResponse } from '@/platform/notifications.types';

/** The press that started the app is told again for as long as it runs. */
let isStartHandled = false;

/** Opens the application that a pressed deadline reminder is about. */
export function useNotificationObserver(): void {
  useEffect(() => {
    if (!isStartHandled) openLink(notifications.getLastResponse());
    isStartHandled = true;
    return notifications.onResponse(openLink);
  }, []);
}

function openLink(response: NotificationResponse | null): void {
  const link = response?.data.link;
  if (typeof link === 'string' && link.startsWith('application/')) router.navigate(`/${link}` as Href);
}
