import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { StoreStatus } from '#/K3VBaseModule/Constants/AppConstants';
import { STORE_STATUS } from '#/K3VBaseModule/Constants/AppConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';

interface StoreFlags {
  readonly deliveryAvailable?: boolean;
  readonly collectionAvailable?: boolean;
  readonly isDeliveryMenuAvailable?: boolean;
  readonly isCollectionMenuAvailable?: boolean;
  readonly isGrocery?: boolean;
}

/** "closed" also when both order types are open: the menu then shows the switch between them. */
export function getStoreStatus(flags: StoreFlags): { value: StoreStatus; string: string } {
  const delivers = Boolean(flags.deliveryAvailable && flags.isDeliveryMenuAvailable);
  const collects = Boolean(flags.collectionAvailable && flags.isCollectionMenuAvailable);
  if ((delivers && !collects) || flags.isGrocery) {
    return { value: STORE_STATUS.DELIVERY_ONLY, string: LOCALIZATION_STRINGS.DELIVERY_ONLY_TXT };
  }
  if (collects && !delivers) {
    return {
      value: STORE_STATUS.COLLECTION_ONLY,
      string: LOCALIZATION_STRINGS.COLLECTION_ONLY_TXT,
    };
  }
  return { value: STORE_STATUS.CLOSED, string: LOCALIZATION_STRINGS.CLOSED };
}

/** Every country offers the switch between delivery and collection. */
export const isOrderTypeToggleEnabled = (_countryId?: unknown, _featureGates?: unknown): boolean =>
  true;

/** What the log says about a store that is closed. */
export const logStoreConfigObject = (store: StoreConfiguration | Missing) =>
  store
    ? {
        storeId: store.id,
        deliveryStatus: store.store_status?.delivery,
        collectionStatus: store.store_status?.collection,
        delivery_next_open: store.delivery_next_open,
        delivery_next_open_message: store.delivery_next_open_message,
        collection_next_open: store.collection_next_open,
        collection_next_open_message: store.collection_next_open_message,
        nextOpen: store.next_open,
        onlineClosedMessage: store.online_closed_message,
        preorder_status: store.preorder,
        preorder_hours: store.preorder_hours,
        openHours: store.opening_hours?.advanced,
      }
    : null;

/** The message without its time of day, for takeaways that only take a date. */
export function getDateSpecificMessage(dateOnly: boolean | Missing, message: string): string {
  if (!dateOnly) return message;
  const text = message
    .replace(/,?\s*\d{1,2}:\d{2} [AP]M/, '')
    .trim()
    // The word only: "Sat" stays whole.
    .replace(/\bat$/, '')
    .trim();
  return text === 'Pre-order now for' ? 'Preorder now for later' : text;
}
