import { useEffect, useLayoutEffect } from 'react';
import { setPreselectedAddonId } from '#/AppModules/BasketModule/BasketLineActions';
import { constructItemDataForLog } from '#/AppModules/BasketModule/Utils/itemTexts';
import { logEcommerceJourneyInfoEvent } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { resetUpsellableCategoriesAction } from '#/AppModules/UpsellingModule/UpsellingActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isArrayNonEmpty, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { resetNestedAddonData, setNestedAddonDataAction } from '../../MenuActions';
import { type DishChoice, forgetUnsent } from '../../Utils/unsentDish';
import type { SHEET, SheetItem } from './sheetItem';

/** What is chosen under other add-ons lies in the store, but lives only as long as the sheet. */
export function useNestedReset(navigation: ScreenNavigation<typeof SHEET>, unsent?: DishChoice) {
  const { dispatch, getState } = useAppStore();
  // Before the groups under preselected add-ons store theirs.
  useLayoutEffect(() => {
    if (unsent) {
      forgetUnsent();
      dispatch(setNestedAddonDataAction(unsent.nested));
    } else if (isArrayNonEmpty(getState().menuState.nestedAddons)) {
      dispatch(resetNestedAddonData());
    }
  }, [dispatch, getState, unsent]);
  // However the sheet is left. Its screen may stay until the next sheet is open.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        dispatch(resetNestedAddonData());
        // The add-on that comes with a coupon's dish isn't for the next one.
        dispatch(setPreselectedAddonId(null));
      }),
    [navigation, dispatch],
  );
}

/** The suggestions for the last add end with it, unless the sheet shows one of them. */
export function useSuggestionReset(isSuggested: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isSuggested) dispatch(resetUpsellableCategoriesAction());
  }, [dispatch, isSuggested]);
}

export function useItemLog(item: SheetItem, inCart: number) {
  const { dispatch, getState } = useAppStore();
  useEffect(() => {
    const quantity = inCart || 1;
    const data = {
      value: quantity * safeFloatValue(item.price),
      items: [constructItemDataForLog(item, selectStoreConfigResponse(getState()), quantity)],
    };
    dispatch(logEcommerceJourneyInfoEvent(ANALYTICS_EVENTS.ITEM_CLICK, '', data));
  }, [dispatch, getState, item, inCart]);
}
