import type { WebChat } from './types';

export const webChat: WebChat = {
  load() {},
  open() {},
};
