import { SQLiteStorage } from 'expo-sqlite/kv-store';
import { forgiving } from './forgiving';

// In a file of its own: the one that keeps the state refuses a second writer.
const storage = new SQLiteStorage('QuickStorage');

export const mmkvStorage = forgiving({
  getString: (key) => storage.getItemSync(key) ?? undefined,
  setString: (key, text) => storage.setItemSync(key, text),
});
