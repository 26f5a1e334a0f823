import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';
import { appLogger } from '@/device/log';

const notifications = {
  success: NotificationFeedbackType.Success,
  warning: NotificationFeedbackType.Warning,
  error: NotificationFeedbackType.Error,
};

export type HapticKind = keyof typeof notifications;

const note = (error: unknown) => appLogger.debug('Haptics error: ', error);

export const hapticImpactLight = (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(note);
export const hapticImpactHeavy = (): void => void impactAsync(ImpactFeedbackStyle.Heavy).catch(note);
export const hapticNotification = (kind: HapticKind): void =>
  void notificationAsync(notifications[kind]).catch(note);
