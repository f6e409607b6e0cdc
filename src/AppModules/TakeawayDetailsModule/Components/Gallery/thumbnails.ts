import { CENTER_WIDTH } from '#/Web/Page/webLayout';
import { IMAGE_VALUES } from '../../TakeawayDetailsConstants';

/** Of the window, and of that the main column of a takeaway's pages. */
const CONTENT_SHARE = Number.parseFloat(CENTER_WIDTH) / 100;
const MAIN_COLUMN_SHARE = 0.67;

interface Page {
  readonly isSite: boolean;
  readonly isWide: boolean;
  readonly width: number;
}

/** The side of a photo in the strip. */
export function thumbnailSize({ isSite, isWide, width }: Page): number {
  if (!isSite) return (width * 0.46) / 6 + 40;
  return isWide ? (width * CONTENT_SHARE * MAIN_COLUMN_SHARE) / 6 - 40 : width / 4 - 24;
}

/** How many photos the strip shows, and which of them only counts the others. */
export function planStrip(count: number, isWide: boolean) {
  const beforeTile = isWide ? 5 : 3;
  const isLong = count > IMAGE_VALUES.IMAGE_COUNT;
  return {
    shown: isLong ? Math.min(count, beforeTile + 1) : count,
    tileAt: isLong ? beforeTile : undefined,
    others: count - IMAGE_VALUES.IMAGE_COUNT,
    hasMore: count > beforeTile,
  };
}
