import type { RootState } from '#/App/rootReducer';
import { SWITCHES } from '#/K3VBaseModule/AppState/AppConfiguratorDefaults';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { walletSheets } from '#/platform/services/walletSheets';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { selectPayingProfile } from '../Workers/Sheets/payingProfile';
import { getMissingProfileData } from './missingProfileData';
import { selectSheetRequest } from './selectSheetRequest';
import { type Sharing, selectSheetAmount } from './sheetAmount';

/** A browser opens Apple Pay in a press only; every other sheet may open by itself. */
export const needsPress = (way: Text): boolean => isWeb() && way === PAYMENT_TYPE.APPLE_PAY;

/** A site's sheet for Apple Pay. Call it in the press that pays. */
export function makeApplePaySession(state: RootState, paymentMode: string, sharing: Sharing) {
  if (!needsPress(paymentMode)) return undefined;
  const { amount } = selectSheetAmount(state, sharing);
  // A link's order belongs to whoever the takeaway has entered.
  const missing = sharing.isFromPBL ? {} : getMissingProfileData(selectPayingProfile(state));
  // Browsers open no sheet of version 0.
  const version = Number(
    state.appConfiguratorState.apple_pay_web_version ?? SWITCHES.apple_pay_web_version,
  );
  return walletSheets.makeApplePaySheet(
    version,
    selectSheetRequest(state, { paymentMode, amount, missing }),
  );
}
