import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { MenuCategory } from '../MenuModels';

/** Every item in menu order; what is missing on the way is passed over. */
export const itemsOfMenu = <Item>(menu: readonly MenuCategory<Item>[] | Missing): Item[] =>
  safeArray(menu)
    .flatMap((category) => safeArray(category?.subcat))
    .flatMap((subcategory) => safeArray(subcategory?.item))
    .filter(Boolean);
