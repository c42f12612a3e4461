import { router } from 'expo-router';
import { useEffect } from 'react';
import { isPage } from '@/core/utils/isPage';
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
  const page = `/${response?.data.link}`;
  if (page.startsWith('/application/') && isPage(page)) router.navigate(page);
}
