import type { TakePagePicture } from './types';

/** A phone has no page to draw. */
export const takePagePicture: TakePagePicture = () => Promise.reject(new Error('No page'));
