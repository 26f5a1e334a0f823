import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';

export const CHANNEL_ID = 'default';

export async function prepareChannel() {
  await setNotificationChannelAsync(CHANNEL_ID, {
    name: 'default',
    importance: AndroidImportance.MAX,
    vibrationPattern: [0, 250, 250, 250],
    lightColor: '#FF231F7C',
  });
}
