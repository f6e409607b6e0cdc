import { isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import type { MarkedSection } from '../../Utils/recommendations';

/** One row of the list: a section's title, an order, or the takeaways to order from again. */
export type HistoryRow =
  | { readonly kind: 'title'; readonly key: string; readonly title: string }
  | { readonly kind: 'order'; readonly key: string; readonly id: string; readonly isLast: boolean }
  | { readonly kind: 'takeaways'; readonly key: string };

/** The sections one below the other, as a virtual list takes them. */
export const historyRows = (sections: readonly MarkedSection[]): readonly HistoryRow[] =>
  sections.flatMap(({ key, title, data }) => [
    { kind: 'title', key, title } as const,
    ...data.map((entry, at): HistoryRow => {
      if (!isValidNotEmptyString(entry)) return { kind: 'takeaways', key: 'takeaways' };
      return { kind: 'order', key: `order ${entry}`, id: entry, isLast: at === data.length - 1 };
    }),
  ]);
