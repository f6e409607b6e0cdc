import { getMenuFromAPIAction } from '#/AppModules/MenuModule/MenuActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { resetBasket } from '../BasketActions';
import { selectSlotOfJoined } from '../Utils/slotOfCart';
import { navigateToMenu } from './navigateToMenu';

/** The group that the user has joined is over: its order, if there is one, is its creator's. */
export function* leaveClosedGroup() {
  const takeaway = yield* select(selectStoreConfigResponse);
  const slot = yield* select(selectSlotOfJoined, takeaway?.id);
  yield* put(resetBasket());
  showFailedPress(LOCALIZATION_STRINGS.GO_BASKET_LOCK_MSG);
  if (getCurrentPageFromNavigation() === 'basket') yield* navigateToMenu();
  // The one that shows is still that of the group's time.
  else if (slot) yield* put(getMenuFromAPIAction(takeaway));
}
