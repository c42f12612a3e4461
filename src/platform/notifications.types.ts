export type NotificationPermissions = {
  status: 'granted' | 'denied' | 'undetermined';
  /** False once the student refused for good: only the app's page in the system settings helps then. */
  canAskAgain: boolean;
};

export type LocalNotification = {
  /** Scheduling again under the same identifier replaces what was scheduled. */
  identifier: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
};

export type ScheduledNotification = LocalNotification & { date: Date };

/** The student pressed this notification. */
export type NotificationResponse = { identifier: string; data: Record<string, unknown> };

/** Notifications that the device itself shows at a set moment. */
export type Notifications = {
  getPermissions(): Promise<NotificationPermissions>;
  requestPermissions(): Promise<NotificationPermissions>;
  schedule(notification: ScheduledNotification): Promise<void>;
  /** What is still to come. */
  getScheduled(): Promise<ScheduledNotification[]>;
  cancel(identifier: string): Promise<void>;
  /** Returns how to stop listening. */
  onResponse(callback: (response: NotificationResponse) => void): () => void;
  /** The notification whose press started the app, or null. */
  getLastResponse(): NotificationResponse | null;
};
