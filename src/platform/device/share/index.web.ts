import type { ShareText } from './types';

export const shareText: ShareText = async (text) => {
  // Many browsers have no such sheet, and none has it on pages without TLS.
  if (!('share' in navigator)) return false;
  await navigator.share({ text });
  return true;
};
