import type { RootState } from '#/App/rootReducer';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { walletSheets } from '#/platform/services/walletSheets';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { selectPayingProfile } from '../Workers/Sheets/payingProfile';
import { getMissingProfileData } from './missingProfileData';
import { selectSheetRequest } from './selectSheetRequest';
import { selectSheetAmount } from './sheetAmount';

/** A site's sheet for Apple Pay. Call it in the press that pays: browsers refuse it later. */
export function makeApplePaySession(
  state: RootState,
  paymentMode: string,
  isFromInstantCheckout: boolean,
) {
  if (!isWeb() || paymentMode !== PAYMENT_TYPE.APPLE_PAY) return undefined;
  const { amount } = selectSheetAmount(state, { isFromInstantCheckout });
  const missing = getMissingProfileData(selectPayingProfile(state));
  const version = Number(state.appConfiguratorState.apple_pay_web_version);
  return walletSheets.makeApplePaySheet(
    version,
    selectSheetRequest(state, { paymentMode, amount, missing }),
  );
}
