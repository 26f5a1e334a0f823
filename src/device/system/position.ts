import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';
import type { CurrentPosition } from './position.types';

export const currentPosition: CurrentPosition = async () => {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) return 'denied';
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.Low });
  return { latitude: coords.latitude, longitude: coords.longitude };
};
