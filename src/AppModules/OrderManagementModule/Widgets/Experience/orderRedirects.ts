import type { RootState } from '#/App/rootReducer';
import {
  selectAppOrderExperienceRedirectURL,
  selectWebOrderExperienceRedirectURL,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { getOrderExperienceRedirectURL } from '#/K3VBaseModule/Utils/DeviceActions';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString, isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import {
  DEFAULT_ORDER_EXPERIENCE_EXPIRY_TIME,
  EXPIRY_TIME,
  ORDER_EXPERIENCE_ICONS,
} from '../../OrderScreenConstants';

function linkIn(record: unknown, thumb: string): string {
  const link = valueAt(record, [thumb]);
  return isNonEmptyString(link) ? link : '';
}

const selectRedirects = (state: RootState) =>
  isWeb() ? selectWebOrderExperienceRedirectURL(state) : selectAppOrderExperienceRedirectURL(state);

/** For how many minutes the order's experience is asked for. */
export function selectExpiryMinutes(state: RootState): number {
  const minutes = valueAt(selectRedirects(state), [EXPIRY_TIME]);
  return isValidNumber(minutes) ? Number(minutes) : DEFAULT_ORDER_EXPERIENCE_EXPIRY_TIME;
}

/** Where a thumb down leads; without an address, to the chat. */
export const selectThumbsDownLink = (state: RootState): string =>
  linkIn(selectRedirects(state), ORDER_EXPERIENCE_ICONS.THUMBS_DOWN);

/** The page on which a thumb up can be told to others. */
export function selectReviewPage(state: RootState): string | null {
  const ofApps = selectAppOrderExperienceRedirectURL(state);
  const appLink = linkIn(ofApps, ORDER_EXPERIENCE_ICONS.THUMBS_UP);
  const store = selectStoreConfigResponse(state);
  const product = selectS3Response(state)?.config?.links?.app_store;
  const [ios, android] = isCustomerApp()
    ? [store?.ios_link, store?.android_link]
    : [product?.ios, product?.android];
  return getOrderExperienceRedirectURL({
    iosStoreLink: appLink || ios,
    androidStoreLink: appLink || android,
    trustPilotUrl: linkIn(
      selectWebOrderExperienceRedirectURL(state),
      ORDER_EXPERIENCE_ICONS.THUMBS_UP,
    ),
    appOrderExperienceRedirectionEnabled: Boolean(ofApps),
  });
}
