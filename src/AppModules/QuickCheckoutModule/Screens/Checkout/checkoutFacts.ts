/*
 * Answers the checkout's yes-or-no questions, such as which sections show and whether a login or
 * details are missing, and works out the amount left to pay. These are plain functions of the
 * state that keep nothing between calls and build on one another, so a changed condition also
 * reaches the selectors on top of it. Apart from the amount they return booleans, so a component
 * that selects one renders again only when the answer flips.
 */
import type { RootState } from '#/App/rootReducer';
import {
  isDriverTipEnabledSelector,
  selectCustomCheckoutToggleResponse,
  selectPaymentMode,
  selectWalletOption,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import {
  selectPaysByGiftCard,
  selectTotalValue,
} from '#/AppModules/BasketModule/BasketPriceSelectors';
import { selectLoyaltyPoints } from '#/AppModules/BasketModule/BasketSelectors';
import {
  isCustomCheckoutEnabled,
  isCustomFieldsDataVisible,
} from '#/AppModules/BasketModule/Utils/customFields';
import { isShowRedeemButton } from '#/AppModules/BasketModule/Utils/paymentChoices';
import { isPartnerLoginRequired } from '#/AppModules/PartnerLoginModule/Utils/partners';
import {
  selectHasSlot,
  selectUserSelectedPreorderSlot,
} from '#/AppModules/PreorderModule/PreorderSelectors';
import { isPreOrderEnabled } from '#/AppModules/PreorderModule/Utils/isPreOrderEnabled';
import { getWalletStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import {
  selectDineInQuickOrder,
  selectDineInUserDetailConfig,
  selectShowDineInUserDetails,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectIsAtTable, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectGuestUserProfile,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { selectIsFree } from '../../CheckoutSelectors';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { isValidUserProfileAgaistDineInConfig } from '../../Utils/checkoutPeople';
import { getRemaining } from '../../Utils/paymentAmounts';

/**
 * Both must hold: the store takes preorders, and there is a slot for the order type now chosen. A
 * slot for another type doesn't count.
 */
const selectTakesLater = (state: RootState): boolean =>
  isPreOrderEnabled(selectStoreConfigResponse(state)?.preorder) &&
  selectHasSlot(state, selectOrderType(state));

/** An order for later names its time, also while the takeaway's times are away. */
export const selectShowsSchedule = (state: RootState): boolean =>
  !selectIsAtTable(state) &&
  (selectUserSelectedPreorderSlot(state) !== null || selectTakesLater(state));

/**
 * A participant of a group order isn't asked for a tip, and neither is a customer at a table, even
 * with tips enabled.
 */
export const selectShowsTips = (state: RootState): boolean =>
  isDriverTipEnabledSelector(state) && !selectGroupParticipant(state) && !selectIsAtTable(state);

/**
 * The toggle alone isn't enough: without custom fields to show, the section would be an empty
 * accordion.
 */
export const selectShowsQuestions = (state: RootState): boolean =>
  isCustomCheckoutEnabled(selectCustomCheckoutToggleResponse(state)) &&
  isCustomFieldsDataVisible(state.basketState.custom_fields);

export const selectShowsPoints = (state: RootState): boolean =>
  isShowRedeemButton(
    selectLoyaltyPoints(state),
    state.basketState.loyaltyPointDetails,
    state.basketState.loyaltyPointsAdditionalData,
  );

/**
 * The gate is asked first; a country without the wallet hides it for logged-in customers too.
 */
export const selectShowsWallet = (state: RootState): boolean =>
  getWalletStatus(selectCountryBaseFeatureGateResponse(state)) &&
  Boolean(selectHasUserLoggedIn(state));

/** A gift card pays it all. */
export const selectIsCovered = (state: RootState): boolean =>
  selectPaysByGiftCard(state) && selectIsFree(state);

/** What is left to pay once the wallet has paid its part. */
export function selectAmountToPay(state: RootState) {
  const total = selectTotalValue(state);
  const mode = selectPaymentMode(state);
  // Every mode but the partial payment owes the full total, so the wallet's balance is left alone.
  if (mode !== PAYMENT_TYPE.PARTIAL_PAYMENT) return total;
  const { walletBalance } = state.walletState;
  // A balance of 0 or undefined is passed as null. The total steps in only when no remainder comes
  // back: for a total of 20, null gives 20, while a remainder of 0 stays 0, which || would have
  // turned into 20.
  return getRemaining(mode, total, walletBalance || null, selectWalletOption(state)) ?? total;
}

export const selectNeedsPartner = (state: RootState): boolean =>
  isPartnerLoginRequired(selectStoreId(state), state.appConfiguratorState.stores_for_partner_login);

/**
 * A store that requires no partner login never lacks one, whatever partnerState says.
 */
export const selectLacksPartner = (state: RootState): boolean =>
  selectNeedsPartner(state) && !state.partnerState.isLoggedIn;

/** At a table, the takeaway may want to know who orders. */
export const selectAsksWhoOrders = (state: RootState): boolean =>
  Boolean(selectDineInQuickOrder(state) && selectShowDineInUserDetails(state));

/**
 * Where nobody asks who orders, this is true without a look at the profile. Where the takeaway
 * does ask, the guest's profile has to satisfy its configuration, and until then the checkout
 * points to the form.
 */
export const selectHasDineInDetails = (state: RootState): boolean =>
  !selectAsksWhoOrders(state) ||
  isValidUserProfileAgaistDineInConfig({
    guestUserProfile: selectGuestUserProfile(state),
    userDetailConfig: selectDineInUserDetailConfig(state),
  });
