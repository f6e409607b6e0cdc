import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';

const FIELDS = ['id', 'delivery_time', 'collection_time', 'rating', 'total_reviews'] as const;

/** Whether the record holds what a takeaway's pages show of it. */
export const checkIfImportantStoreParamsExist = (store: StoreConfiguration | Missing): boolean =>
  FIELDS.every((field) => isValidElement(store?.[field]));
