import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { dropEmptiedBasket } from './dropEmptiedBasket';
import { navigateToMenu } from './navigateToMenu';

/** The last line has gone: the menu opens, or takes the place of the current screen. */
export function* leaveEmptiedBasket(replacesScreen = false) {
  yield* navigateToMenu(false, replacesScreen);
  forceErrorMessage(LOCALIZATION_STRINGS.APP_CLEAR_BASKET);
  yield* dropEmptiedBasket();
}
