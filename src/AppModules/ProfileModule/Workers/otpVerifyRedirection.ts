import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isMoreZero, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { selectIsPBLProfileUpdate, selectRecentPBLAction } from '../ProfileSelectors';
import { profileVisit } from './profileVisit';

/** Leads whoever completed his details for an order back to it. */
export function* otpVerifyRedirection({
  isUpdateProfile = false,
}: {
  readonly isUpdateProfile?: boolean;
}) {
  if (!isUpdateProfile) return;
  const isFromPayByLink = yield* select(selectIsPBLProfileUpdate);
  yield* besideLate(
    () => import('#/AppModules/BasketModule/Workers/makeUpdateBasketCall'),
    'makeUpdateBasketCall',
    { updateType: BASKET_UPDATE_TYPE.VIEW, allergyInfo: '' },
  );
  const { orderId, appLink } = (yield* select(selectRecentPBLAction)) ?? {};
  if (isFromPayByLink && isMoreZero(orderId) && isNonEmptyString(appLink)) {
    handleNavigation('universal_pbl_page_payment', { url: appLink, deeplinkPaths: [] });
    return;
  }
  const { isFromReOrder } = profileVisit;
  handleNavigation('basket', { isProfileUpdated: true, isFromReOrder });
  profileVisit.isFromReOrder = undefined;
}
