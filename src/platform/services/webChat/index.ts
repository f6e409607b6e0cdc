/*
 * Answers where there is no web chat: nothing loads, opens or shows.
 */
import { UNAVAILABLE } from '../recorder';
import type { WebChat } from './types';

export const webChat: WebChat = {
  load: () => UNAVAILABLE,
  open: () => UNAVAILABLE,
  setButton: () => false,
};
