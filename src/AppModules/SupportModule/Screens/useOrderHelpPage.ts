import { useEffect, useState } from 'react';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getAccessTokenWithTokenType } from '#/K3VBaseModule/Session/SessionSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getAPIAccessToken } from '#/K3VBaseModule/Utils/ProfileFields';
import { getOrderTrackingURL, isOrderHelpHost } from '../Utils/orderHelpAddress';

const WAIT_MS = 1000;

/** The address may be an origin alone, which has no path. */
export const isPageOn = (host: Text, address: string): boolean =>
  isValidString(host) && `${address}/`.toLowerCase().startsWith(`https://${host}/`.toLowerCase());

/**
 * The address of the order's help page, which holds the user's credentials: it stays in the screen.
 * Undefined until it is worked out, null when there is none; a page that is open is kept.
 */
export function useOrderHelpPage(params: Partial<ParamsOf<'order_help_web_view'>>) {
  const { orderId, storeID, storeHost } = params;
  const [address, setAddress] = useState<string | null>();
  const apiToken = useAppSelector((state) => getAPIAccessToken(selectUserResponse(state)));
  const authorization = useAppSelector(getAccessTokenWithTokenType);
  const isKnownHost = useAppSelector((state) => isOrderHelpHost(state, storeHost));

  useEffect(() => {
    const isSignedIn = isValidString(apiToken) && isValidString(authorization);
    const addressNow = () =>
      isKnownHost && isSignedIn
        ? getOrderTrackingURL(storeHost, storeID, orderId, apiToken, authorization)
        : null;
    const timer = setTimeout(() => setAddress((held) => held ?? addressNow()), WAIT_MS);
    return () => clearTimeout(timer);
  }, [apiToken, authorization, isKnownHost, orderId, storeID, storeHost]);
  return address;
}
