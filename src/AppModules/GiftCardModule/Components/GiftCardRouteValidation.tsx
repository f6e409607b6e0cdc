import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectIsGiftCardAvailable } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useOrderPage } from '../Utils/useOrderPage';

/** Leads away from the pages about gift cards once it is known that there are none. */
export function GiftCardRouteValidation() {
  const isAvailable = useAppSelector((state) => Boolean(selectIsGiftCardAvailable(state)));
  const isConfigured = useAppSelector(({ appConfiguratorState }) =>
    Boolean(appConfiguratorState.server_update),
  );
  // What is replaced is the page in front.
  const isInFront = useIsFocused();
  const openOrderPage = useOrderPage();

  const leadAway = useEffectEvent(() => openOrderPage(handleReplace));
  useEffect(() => {
    if (isConfigured && !isAvailable && isInFront) leadAway();
  }, [isConfigured, isAvailable, isInFront]);
  return null;
}
