/*
 * Puts text on the phone's clipboard, and drops expo-clipboard's own result to fit the interface.
 */
import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  async write(text) {
    await setStringAsync(text);
  },
};
