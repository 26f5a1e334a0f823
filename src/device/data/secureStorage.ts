import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { storage } from './storage';

export const secureStorage: Omit<typeof storage, 'getAllKeys'> = {
  getItem: (key) => getItemAsync(key),
  setItem: (key, value) => setItemAsync(key, value),
  removeItem: (key) => deleteItemAsync(key),
};
