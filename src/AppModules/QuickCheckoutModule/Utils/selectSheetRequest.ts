/*
 * Gathers from the store what a wallet's payment sheet needs and merges it into one request.
 * selectSheetRequest joins the card terms, the texts and the details, all drawn from the same
 * sale. Its payment mode decides between Google Pay and Apple Pay, and the platform then decides
 * between the shape for a site and that for an app.
 */
import type { RootState } from '#/App/rootReducer';
import { getSupportedCardsSelector } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { getAppNameForWeb } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { CardTerms, SheetRequest } from '#/platform/services/walletSheets/types';
import { gatewayFromLookup } from '../GatewaySelectors';
import { getGpayEnvironment } from '../GatewaysConfig';
import { CHECKOUT_PAYMENT_TYPE, PAYMENT_TYPE } from '../QuickCheckoutConstants';
import type { MissingProfileData } from './missingProfileData';
import {
  allowedAuthMethods,
  generateApplePayRequestData,
  generateGooglePayRequest,
  generateWebGooglePayRequest,
} from './sheetRequests';

/**
 * Every mode other than GOOGLE_PAY comes out as Apple Pay, so callers should ask only for a
 * wallet's mode.
 */
export const walletOf = (paymentMode: string) =>
  paymentMode === PAYMENT_TYPE.GOOGLE_PAY
    ? CHECKOUT_PAYMENT_TYPE.GOOGLE_PAY
    : CHECKOUT_PAYMENT_TYPE.APPLE_PAY;

/**
 * These terms need neither amount nor payer, so they can be read before a sale is known.
 */
export const selectCardTerms = (state: RootState, paymentMode: string): CardTerms => ({
  wallet: walletOf(paymentMode),
  environment: getGpayEnvironment(),
  networks: getSupportedCardsSelector(state),
  authMethods: allowedAuthMethods,
});

const selectMerchantName = (state: RootState) =>
  isWeb() ? getAppNameForWeb(state.appState.appName) : AppConfig.APP_NAME;

interface Sale {
  readonly paymentMode: string;
  readonly amount: string;
  /** What the wallet has to tell of the payer. */
  readonly missing?: MissingProfileData;
  /** Proves a site to Google. */
  readonly googlePayToken?: string | null;
}

/** What the payer reads on the sheet. */
export const selectSheetTexts = (state: RootState, { paymentMode, amount }: Sale) => ({
  wallet: walletOf(paymentMode),
  amount,
  currency: selectS3Response(state)?.currency?.iso,
  merchant: selectMerchantName(state),
});

function detailsOf(
  state: RootState,
  { paymentMode, amount, missing = {}, googlePayToken = null }: Sale,
) {
  const order = {
    totalAmount: amount,
    s3ConfigResponse: selectS3Response(state),
    supportedCards: getSupportedCardsSelector(state),
    paymentGateway: gatewayFromLookup(state),
  };
  // This has to split the modes just as walletOf does; otherwise the request would name one wallet
  // and carry the details of the other.
  if (paymentMode !== PAYMENT_TYPE.GOOGLE_PAY)
    return generateApplePayRequestData({
      ...order,
      additionalInfo: missing,
      appName: selectMerchantName(state),
      applePayMerchantId: state.appConfiguratorState.apple_pay_merchant_id,
    });
  // The Google builders expect the payer's data under another name than the Apple one. Only the
  // site's builder is given a merchant name, as the app's takes it from AppConfig.
  const googleOrder = { ...order, profileRequestData: missing };
  return isWeb()
    ? generateWebGooglePayRequest({
        ...googleOrder,
        webAppName: selectMerchantName(state),
        googlePayToken,
      })
    : generateGooglePayRequest(googleOrder);
}

/**
 * Both spreads carry `wallet`; they agree because each derives it from the same payment mode.
 */
export const selectSheetRequest = (state: RootState, sale: Sale): SheetRequest => ({
  ...selectCardTerms(state, sale.paymentMode),
  ...selectSheetTexts(state, sale),
  details: detailsOf(state, sale),
});
