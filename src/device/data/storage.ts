import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key-value storage. Secrets belong in `secureStorage`. */
export const storage: Pick<typeof AsyncStorage, 'getItem' | 'setItem' | 'removeItem' | 'getAllKeys'> =
  AsyncStorage;
