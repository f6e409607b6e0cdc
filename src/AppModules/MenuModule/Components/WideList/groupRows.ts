import { MenuType } from '../../MenuConstants';
import type { CategoryRow, MenuListRow } from '../../Utils/menuRows';

export interface CategoryRows {
  readonly row: CategoryRow;
  /** Those below its head. */
  readonly rows: readonly MenuListRow[];
}

/** The flat rows by category. */
export function groupRows(all: readonly MenuListRow[]): CategoryRows[] {
  const heads = all.filter((row) => row.type === MenuType.CATEGORY);
  return heads.map((row, index) => {
    const rows = all.slice(row.catIndex + 1, heads[index + 1]?.catIndex);
    // The last one only marks the category's end.
    return { row, rows: rows.slice(0, -1) };
  });
}

const PART = 6;

/** So few rows at a time that a window needs only some of the parts. */
export const inParts = (rows: readonly MenuListRow[]) =>
  Array.from({ length: Math.ceil(rows.length / PART) }, (_, part) =>
    rows.slice(part * PART, (part + 1) * PART),
  );
