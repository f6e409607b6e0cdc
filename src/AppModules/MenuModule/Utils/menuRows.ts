import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { MenuType } from '../MenuConstants';
import type { MenuSubcategory, ShownItem } from '../MenuModels';
import { distinctSlugs } from './categoryLinks';
import type { MenuSection } from './menuSections';

export interface CategoryRow {
  readonly type: typeof MenuType.CATEGORY;
  /** Its own place among the rows. */
  readonly catIndex: number;
  readonly props: Pick<MenuSection, 'id' | 'name' | 'title' | 'description' | 'image'> & {
    /** Its piece of an address, which no other category has. */
    readonly slug: string;
    /** The category's place in the menu. */
    readonly catIndex: number;
    /** The first picture of its items. */
    readonly itemImage?: string;
  };
}

export interface SubcategoryRow {
  readonly type: typeof MenuType.SUBCATEGORY;
  /** The place of its category's row; so in all rows below. */
  readonly catIndex: number;
  readonly props: Pick<MenuSubcategory, 'id' | 'name' | 'description' | 'image'> & {
    readonly catIndex: number;
    readonly subCatIndex: number;
    readonly categoryId?: LooseNumber;
    readonly categoryName?: string;
  };
}

export interface SubcategoryDescriptionRow {
  readonly type: typeof MenuType.SUBCATEGORY_DESCRIPTION;
  readonly props: {
    readonly categoryId?: LooseNumber;
    readonly catagoryName?: string;
    readonly subCatagoryName?: string;
    readonly subCatDescription?: string;
  };
}

export interface ItemEntry {
  readonly type: typeof MenuType.ITEM;
  readonly props: ShownItem;
  readonly catIndex: number;
  readonly subCatIndex: number;
  readonly categoryId?: LooseNumber;
  readonly categoryName?: string;
  readonly subCategoryName?: string;
}

export interface ItemRow {
  readonly type: typeof MenuType.ITEM_ROW;
  readonly items: readonly ItemEntry[];
  readonly catIndex: number;
  readonly subCatIndex: number;
}

export interface EmptyRow {
  readonly type: typeof MenuType.EMPTY_ROW;
  readonly catIndex: number;
}

/** One row of the wide layouts' menu. */
export type MenuListRow =
  CategoryRow | SubcategoryRow | SubcategoryDescriptionRow | ItemRow | EmptyRow;

export interface MenuRows {
  readonly imenuData: readonly MenuListRow[];
  /** The row of each category, by the category's place in the menu; skipped ones have none. */
  readonly catIndex: readonly (CategoryRow | undefined)[];
}

/** The menu as one flat list: a category's title, its subcategories with their items, and an end. */
export function flattenMenuData(sections: readonly MenuSection[] | Missing, columns = 2): MenuRows {
  const imenuData: MenuListRow[] = [];
  const slugs = distinctSlugs(safeArray(sections));
  const categoryRows = safeArray(sections).map((section, index) => {
    // Marks a place that holds no category.
    if (section.title === MenuType.ROW) return undefined;
    const { id, name, title, description, image } = section;
    const catIndex = imenuData.length;
    const row: CategoryRow = {
      type: MenuType.CATEGORY,
      catIndex,
      props: {
        id,
        name,
        title,
        description,
        image,
        slug: slugs[index] ?? '',
        catIndex: index,
        itemImage: findItemImage(section),
      },
    };
    imenuData.push(row);
    safeArray(section.data).forEach((subcategory, subCatIndex) => {
      addSubcategory(imenuData, subcategory, { section, row, subCatIndex, columns });
    });
    imenuData.push({ type: MenuType.EMPTY_ROW, catIndex });
    return row;
  });
  return { imenuData, catIndex: categoryRows };
}

function findItemImage({ data }: MenuSection): string | undefined {
  for (const { item } of safeArray(data)) {
    const pictured = safeArray(item).find(({ image }) => isValidString(image));
    if (pictured) return pictured.image;
  }
  return undefined;
}

interface Place {
  readonly section: MenuSection;
  readonly row: CategoryRow;
  readonly subCatIndex: number;
  readonly columns: number;
}

function addSubcategory(
  rows: MenuListRow[],
  { id, name, description, image, item }: MenuSubcategory<ShownItem>,
  { section, row, subCatIndex, columns }: Place,
) {
  const { id: categoryId, name: categoryName } = section;
  const { catIndex } = row;
  const props = { id, name, description, image, subCatIndex, categoryId, categoryName };
  rows.push(
    {
      type: MenuType.SUBCATEGORY,
      catIndex,
      props: { ...props, catIndex: row.props.catIndex },
    },
    {
      type: MenuType.SUBCATEGORY_DESCRIPTION,
      props: {
        categoryId,
        catagoryName: categoryName,
        subCatagoryName: name,
        subCatDescription: description,
      },
    },
  );
  const entries = safeArray(item).map((record): ItemEntry => {
    const place = { catIndex, subCatIndex, categoryId, categoryName, subCategoryName: name };
    return { type: MenuType.ITEM, props: record, ...place };
  });
  for (let start = 0; start < entries.length; start += columns) {
    const items = entries.slice(start, start + columns);
    rows.push({ type: MenuType.ITEM_ROW, items, catIndex, subCatIndex });
  }
}

/** The category's own picture; with the switch on, else that of its first item that has one. */
export function getCategoryImage(
  { item: row }: { readonly item?: MenuListRow },
  advancedCategoryImage: boolean,
): string | undefined {
  if (row?.type !== MenuType.CATEGORY) return undefined;
  const { image, itemImage } = row.props;
  return isValidString(image) ? image : advancedCategoryImage ? itemImage : undefined;
}
