import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isSameString, isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { ListTypes, TakeawayListItem } from '../TakeawayListModels';

type Takeaways = readonly TakeawayListItem[];

export const isBrandsAvailable = (brands: ListTypes['brands'] | null): boolean =>
  Object.values(brands ?? {}).some((count) => count > 0);

export const filterBrandedTakeawayList = (takeaways: Takeaways | Missing): Takeaways =>
  safeArray(takeaways).filter(({ brand_name }) => isValidString(brand_name));

export const filterBrandedTakeawayListByBrandName = (
  takeaways: Takeaways | Missing,
  brand: string,
): Takeaways => safeArray(takeaways).filter(({ brand_name }) => isSameString(brand_name, brand));

export const getBrandNameTitle = (brand: Text): string => `${brand ?? ''} Brands`;
