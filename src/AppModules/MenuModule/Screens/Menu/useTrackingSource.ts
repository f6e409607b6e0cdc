import { useEffect, useEffectEvent } from 'react';
import { DEEP_LINKING } from '#/AppModules/BasketModule/BasketConstants';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isArrayNonEmpty, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { setMenuSourceForTracking } from '../../MenuActions';
import { getMenuSource } from '../../MenuSelectors';
import { getPrevScreenName } from '../../Utils/menuNavigation';
import type { MenuPageProps } from './menuRoute';

/** Keeps where the user came from, for the basket that starts here. */
export function useTrackingSource({ navigation, route }: MenuPageProps) {
  const { dispatch } = useAppStore();
  const { basket_source, utm_source } = route.params ?? {};
  const held = useAppSelector(getMenuSource);
  const hasItems = isArrayNonEmpty(useAppSelector(selectCartItems));
  const previous = useEffectEvent(() => getPrevScreenName(navigation));
  useEffect(() => {
    const campaign = isValidString(utm_source) ? utm_source : undefined;
    const source = basket_source ?? campaign ?? held ?? previous() ?? DEEP_LINKING;
    if (isValidString(source) && source !== held && !hasItems)
      dispatch(setMenuSourceForTracking(source));
  }, [basket_source, utm_source, held, hasItems, dispatch]);
}
