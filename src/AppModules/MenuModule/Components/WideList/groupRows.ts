import { MenuType } from '../../MenuConstants';
import type { CategoryRow, MenuListRow } from '../../Utils/menuRows';

export interface CategoryRows {
  readonly row: CategoryRow;
  /** The rows below its head, a few at a time. */
  readonly parts: readonly (readonly MenuListRow[])[];
}

const PART = 6;

/** The flat rows by category, cut into parts that can be drawn one after the other. */
export function groupRows(rows: readonly MenuListRow[]): CategoryRows[] {
  const heads = rows.filter((row) => row.type === MenuType.CATEGORY);
  return heads.map((row, index) => {
    // The last of a category's rows only marks its end.
    const own = rows.slice(row.catIndex + 1, heads[index + 1]?.catIndex).slice(0, -1);
    const parts = Array.from({ length: Math.ceil(own.length / PART) }, (_, part) =>
      own.slice(part * PART, (part + 1) * PART),
    );
    return { row, parts };
  });
}
