/** Once at a time, or again and again, counted from now. */
export type Trigger = Date | { everySeconds: number };

export type LocalNotification = {
  identifier: string;
  title: string;
  subtitle: string;
  data: Record<string, unknown>;
};

/** Notifications that the device shows by itself. The schedule outlasts the app's run. */
export type Schedule = {
  add(notification: LocalNotification, trigger: Trigger): Promise<void>;
  cancel(identifier: string): Promise<void>;
  list(): Promise<LocalNotification[]>;
};
