/*
 * Cuts the full menu down to what is sold for an order type at a given moment, and decides from
 * the share of pictures whether a layout with two columns or a grid is worthwhile. The filter
 * works downwards from categories to subcategories to items, while pictures travel upwards to fill
 * gaps. The input is not changed: entries that need new values are copied. The layout check reuses
 * the same steps, so a category counts as pictured when the filter would find it a picture.
 */
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import type { TimeValue } from '#/K3VBaseModule/Utils/Dates';
import { isArrayNonEmpty, isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { FREE } from '../MenuConstants';
import type { MenuCategory, MenuEntry, MenuItemRecord, MenuSubcategory } from '../MenuModels';
import { filterArray, isValidMenuItem } from './availability';

/** How and when the customer orders. */
export interface Occasion {
  /**
   * Without one, filterCurrentMenu sells nothing.
   */
  readonly orderType: Text;
  /** The lower-case name of the moment's weekday. */
  readonly currentBusinessDay: string;
  readonly currentBusinessMoment?: TimeValue | null;
}

export interface SoldMenu {
  readonly data: readonly MenuCategory[];
  /**
   * Left out without an order type, and undefined when no free category is sold.
   */
  readonly freeItems?: readonly MenuItemRecord[];
}

type Pictured = Pick<MenuEntry, 'image' | 'default_image'>;

const imageOf = (entry: Pictured | Missing) =>
  [entry?.image, entry?.default_image].find(isValidString);

export const getFirstImageFromArray = (entries: readonly Pictured[] | Missing) =>
  imageOf(safeArray(entries).find(imageOf));

/** The subcategories that are sold, each with only the items that are. */
export function formSubCategory(
  subcategories: readonly MenuSubcategory[] | Missing,
  orderType: Text,
  day: string,
  moment?: TimeValue | null,
): MenuSubcategory[] {
  return safeArray(subcategories).flatMap((subcategory) => {
    if (!subcategory || !isValidMenuItem(subcategory, orderType, day, moment)) return [];
    const item = filterArray(subcategory.item, orderType, day, moment);
    if (item.length === 0) return [];
    const standIn = !isValidString(subcategory.image) && getFirstImageFromArray(subcategory.item);
    return { ...subcategory, item, ...(standIn ? { default_image: standIn } : {}) };
  });
}

function withSoldSubcategories(category: MenuCategory, occasion: Occasion): MenuCategory {
  const { orderType, currentBusinessDay, currentBusinessMoment } = occasion;
  const subcat = formSubCategory(
    category.subcat,
    orderType,
    currentBusinessDay,
    currentBusinessMoment,
  );
  // Must come after the filtering, since it relies on the `default_image` that formSubCategory may
  // just have set. A subcategory that isn't sold lends nothing.
  const image = isValidString(category.image) ? category.image : getFirstImageFromArray(subcat);
  return { ...category, subcat, image };
}

/** Filters no further than to the first subcategory that gives a picture. */
const hasImage = (category: MenuCategory, occasion: Occasion) =>
  isValidString(category.image) ||
  safeArray(category.subcat).some(
    (one) => withSoldSubcategories({ subcat: [one] }, occasion).image,
  );

/**
 * The name is lowered before it is compared, so the constant has to be in lower case.
 */
const isFree = ({ name }: MenuCategory) => name?.toLowerCase() === FREE;

/** A category whose subcategories all fall out stays: the menu then doesn't count as empty. */
export function filterCurrentMenu({
  menuData,
  ...occasion
}: Occasion & { readonly menuData: readonly MenuCategory[] | Missing }): SoldMenu {
  const { orderType, currentBusinessDay, currentBusinessMoment } = occasion;
  if (!orderType) return { data: [] };
  const sold = safeArray(menuData)
    .filter((category) => isArrayNonEmpty(category?.subcat))
    .filter((category) =>
      isValidMenuItem(category, orderType, currentBusinessDay, currentBusinessMoment),
    )
    .map((category) => withSoldSubcategories(category, occasion));
  // Free items are kept out of the shown menu and handed over separately. Only the first free
  // category is read, and its subcategories are already filtered here.
  return {
    data: sold.filter((category) => !isFree(category)),
    freeItems: sold.find(isFree)?.subcat?.flatMap(({ item }) => item ?? []),
  };
}

/** Whether the share with pictures reaches the threshold, in percent. */
export const checkExceedsImageThreshold = ({
  totalMenu,
  imageCount,
  twoColumnImageThreshold,
}: {
  readonly totalMenu: number;
  readonly imageCount: number;
  /**
   * Multiplied out instead of divided: 2 of 3 at 60 percent compares 200 with 180 and passes. The
   * check for a total above 0 is needed because 0 >= 0 would let an empty menu through. A
   * threshold that is no number gives false.
   */
  readonly twoColumnImageThreshold: LooseNumber;
}): boolean => totalMenu > 0 && imageCount * 100 >= totalMenu * Number(twoColumnImageThreshold);

/** Which order types the menu serves at any time, and whether it has the pictures for two columns. */
export function getMenuAvailability({
  menuResponse,
  twoColumnImageThreshold,
  ...occasion
}: Occasion & {
  readonly menuResponse: readonly MenuCategory[] | Missing;
  readonly twoColumnImageThreshold: LooseNumber;
}) {
  // Empty entries must go first, as the flags are read from each category below without a further
  // check.
  const categories = safeArray(menuResponse).filter(Boolean);
  // Unlike in the filter, the text "1" counts here.
  const serves = (flag: 'delivery' | 'collection') =>
    categories.some((category) => String(category[flag]) === '1');
  // Weekday and schedule play no part in this total. A category whose subcategories are all off
  // today still counts in it, and lowers the share if it has no picture of its own.
  const offered = categories.filter(
    ({ delivery, collection }) => delivery === 1 || collection === 1,
  );
  const pictured = offered.filter((category) => hasImage(category, occasion));
  return {
    menuAvailable: { delivery: serves('delivery'), collection: serves('collection') },
    showTwoColumnLayout: checkExceedsImageThreshold({
      totalMenu: offered.length,
      imageCount: pictured.length,
      twoColumnImageThreshold,
    }),
  };
}

export function shouldShowMenuItemAsGrid(
  sections: readonly Pictured[] | Missing,
  threshold: LooseNumber,
): boolean {
  // A missing list or a lone section is settled here, whatever the threshold.
  if (!sections || sections.length < 2) return false;
  return checkExceedsImageThreshold({
    totalMenu: sections.length,
    imageCount: sections.filter(imageOf).length,
    twoColumnImageThreshold: threshold,
  });
}
