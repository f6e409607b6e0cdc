import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import { CUSTOMER_STORE_ID } from './stores.ts';

/** Switches of every app; what isn't named here keeps the app's own default. */
export const DEFAULT_SWITCHES = {
  show_item_rating: true,
  verify_otp: false,
} satisfies AppConfiguratorState;

/** Switches of one takeaway's or one franchise's own app and site, by its store id. */
export const OWN_SWITCHES: Readonly<Record<string, AppConfiguratorState>> = {
  [CUSTOMER_STORE_ID]: { menu_search_placeholder: 'Search pizza, pasta and sides' },
};
