import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { BASKET_ERROR_MESSAGE } from '../BasketConstants';

/** An order needs a phone number; the profile takes it. */
export function checkForPhoneNumberValidation(failure: unknown): void {
  if (valueAt(failure, ['message']) === BASKET_ERROR_MESSAGE.PHONE_NO_REQUIRED)
    handleNavigation('profile', { verified: false, isUpdateProfile: true });
}
