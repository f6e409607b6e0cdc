import type { ChosenTip } from '../BasketModels';

/** Told by its place and kind: the chip's label follows the language. */
export function kindOfTip({ item, itemIndex }: ChosenTip): 'percentage' | 'none' | 'other' {
  if (typeof item === 'number') return 'percentage';
  return itemIndex === 0 ? 'none' : 'other';
}
