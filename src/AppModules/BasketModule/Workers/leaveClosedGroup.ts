import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { put } from '#/K3VBaseModule/Store/effects';
import { resetBasket } from '../BasketActions';
import { navigateToMenu } from './navigateToMenu';

/** The group that the user has joined is over: its order, if there is one, is its creator's. */
export function* leaveClosedGroup() {
  yield* put(resetBasket());
  showFailedPress(LOCALIZATION_STRINGS.GO_BASKET_LOCK_MSG);
  if (getCurrentPageFromNavigation() === 'basket') yield* navigateToMenu();
}
