import { selectIsEarlierBasketHeld } from '#/AppModules/OrderManagementModule/Utils/earlierBasket';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  getCurrentPageFromNavigation,
  handleGoBack,
} from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { selectStoreOfBasket } from '../BasketPaymentSelectors';
import { backToMenuOnbasketReset } from '../Utils/backToMenuOnbasketReset';
import { clearBasketNavigationBack } from './clearBasketNavigationBack';

const BASKET_PAGES: readonly string[] = ['basket', 'checkout', 'basket_location_request_modal'];

/** The service holds no dish: another device has taken out the last one, or the first never came. */
export function* followEmptied(wasFilled = true) {
  // The page of a group’s member leaves by itself.
  if (yield* select(selectGroupParticipant)) return;
  // The basket that is open waits for an earlier order, which is placed again.
  if (yield* select(selectIsEarlierBasketHeld)) return;
  // Who never had a dish in it misses none, unless he looks for it.
  if (!wasFilled && !BASKET_PAGES.includes(getCurrentPageFromNavigation())) return;
  // Nobody has to say where nothing goes.
  if (getCurrentPageFromNavigation() === 'basket_location_request_modal') handleGoBack();
  if (!(yield* select(selectGroupOrdering))) {
    yield* clearBasketNavigationBack({}, wasFilled);
    return;
  }
  // A group goes on without dishes, but has no basket to look at.
  if (!['basket', 'checkout'].includes(getCurrentPageFromNavigation())) return;
  forceErrorMessage(LOCALIZATION_STRINGS.APP_CLEAR_BASKET);
  backToMenuOnbasketReset((yield* select(selectStoreOfBasket)) ?? {});
}
