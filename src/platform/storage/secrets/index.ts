import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecretStore } from './types';

export const secrets: SecretStore | null = {
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
};
