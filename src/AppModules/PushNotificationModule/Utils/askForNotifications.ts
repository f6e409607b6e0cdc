import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { pushService } from '#/platform/services/push';

/** Android lets an app show notifications only once the user has agreed. */
export function askForNotifications() {
  const push = pushService();
  push
    .hasPermission()
    .then((isGranted) => isGranted || push.requestPermission(LOCALIZATION_STRINGS.ORDERS))
    .catch(showErrorMessage);
}
