import { Storage } from 'expo-sqlite/kv-store';
import type { QuickStorage } from './types';

export const mmkvStorage: QuickStorage = {
  getString: (key) => Storage.getItemSync(key) ?? undefined,
  setString: (key, text) => Storage.setItemSync(key, text),
};
