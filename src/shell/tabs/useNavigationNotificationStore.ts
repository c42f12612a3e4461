import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';

type NavigationNotificationStore = {
  /** How much is new on a page, by its route; above 0, its tab and menu row have a dot. */
  notifications: Record<string, number>;
  setNotification: (notification: { route: string; value: number }) => void;
  clearNotification: (route: string) => void;
};

export const useNavigationNotificationStore = create<NavigationNotificationStore>()((set) => ({
  notifications: {},
  setNotification: ({ route, value }) =>
    set(({ notifications }) => ({ notifications: { ...notifications, [route]: value } })),
  clearNotification: (route) =>
    set(({ notifications: { [route]: _cleared, ...notifications } }) => ({ notifications })),
}));

resettableStores.register(useNavigationNotificationStore);

/** Whether something is new on one of these pages. */
export const useHasNotification = (routes: string[]): boolean =>
  useNavigationNotificationStore(({ notifications }) => routes.some((route) => (notifications[route] ?? 0) > 0));
