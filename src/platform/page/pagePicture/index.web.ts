/*
 * Draws an element of the page as it stands now, and rejects when the id isn't found. The drawing
 * library is loaded only when a picture is asked for.
 */
import type { TakePagePicture } from './types';

export const takePagePicture: TakePagePicture = async (elementId) => {
  const element = document.getElementById(elementId);
  if (!element) throw new Error(`The page has no "${elementId}"`);
  const { default: draw } = await import('html2canvas-pro');
  const canvas = await draw(element, { allowTaint: true, useCORS: true, logging: false });
  return canvas.toDataURL('image/png');
};
