/*
 * Keeps what the app knows of the user: profile, typed but unsaved details, phone verification,
 * saved cards, guest data, account merging and loyalty. Each action first passes through
 * `unsavedAfter`, and the switch then works on the state that results, so one action can change
 * both the unsaved details and another field. Besides the profile's own actions it answers some
 * from sign-in, the basket and app start. Cases copy the state instead of changing it, and return
 * the same object where nothing has changed.
 */
import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import {
  getPrimaryCardId,
  moveExpiredCardsToBottom,
} from '#/AppModules/QuickCheckoutModule/Utils/savedCards';
import { APP_ACTION_TYPE } from '#/K3VBaseModule/AppState/AppActions';
import { withTyped } from '#/K3VBaseModule/Selectors/typedProfile';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { PROFILE_TYPE } from './ProfileActions';
import type { LoyaltyTransactionsPage, ProfileState } from './ProfileModels';
import { getUpdatedProfileResponse } from './Utils/getUpdatedProfileResponse';
import { unsavedAfter } from './unsavedProfile';

/**
 * An empty card list says nothing by itself: only `savedCardsLoad` tells "not loaded yet" from
 * "has none". `recentPayByLinkAction` starts as an empty object but is null after a reset, so
 * readers must cope with both.
 */
const initialState: ProfileState = {
  profileResponse: null,
  unsavedProfile: null,
  showVerifyOTP: false,
  otpLength: 4,
  verifyOtpErrorMsg: null,
  otpLimitExceeded: false,
  savedCardDetails: [],
  savedCardsLoad: null,
  primaryCardId: null,
  isProfileAPICompleted: false,
  isUpdateProfile: false,
  referralCode: null,
  recentPayByLinkAction: {},
  isFromPayByLink: false,
  otpReceivedDateTime: null,
  isFromAddCardScreen: false,
  guestUserProfile: null,
  showGuestLoader: false,
  associated_accounts: null,
  encodedAccount: null,
  mergeAccountInitated: false,
  loyaltyPointsData: {},
  loyaltyTransactions: null,
  loyaltyTransactionLoader: false,
  loyaltyTransactionData: [],
  loyaltyPointsAdditionalData: {},
  dineUserID: null,
};

/** A page continues the list when the page before it named where the next one begins. */
function storeTransactions(
  state: ProfileState,
  page: LoyaltyTransactionsPage,
  isFirst: boolean,
): ProfileState {
  // The key is read from the page stored last, not from the one arriving. If 30 entries came with
  // a key and 12 more follow, the list holds 42; if the stored page had no key, the 12 replace the
  // 30. A refresh starts over in either case.
  const isContinued = !isFirst && state.loyaltyTransactions?.lastEvaluatedKey != null;
  const before = isContinued ? state.loyaltyTransactionData : [];
  return {
    ...state,
    loyaltyTransactions: page,
    loyaltyTransactionData: [...before, ...(page.transactions ?? [])],
    loyaltyTransactionLoader: false,
  };
}

export function profileReducer(before = initialState, action: AppAction): ProfileState {
  const unsavedProfile = unsavedAfter(before, action);
  // Keeps the old object when the unsaved details are the same by reference, so an action that
  // concerns nothing here doesn't look like a change to subscribers.
  const state = unsavedProfile === before.unsavedProfile ? before : { ...before, unsavedProfile };
  switch (action.type) {
    // Puts back only passing flags and messages; this case leaves the profile, the cards and the
    // guest's details alone.
    case APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION:
      return {
        ...state,
        otpLimitExceeded: false,
        verifyOtpErrorMsg: null,
        // What ran when the app was left doesn't run any more, and would hold its buttons back.
        showGuestLoader: false,
        mergeAccountInitated: false,
        loyaltyTransactionLoader: false,
      };

    case PROFILE_TYPE.GET_PROFILE_SUCCESS:
      return {
        ...state,
        profileResponse: action.payload,
        // A guest's details don't reach whoever signs in; what he then types at a table stays his.
        guestUserProfile: isSameId(state.profileResponse?.id, action.payload?.id)
          ? state.guestUserProfile
          : null,
        isProfileAPICompleted: true,
      };
    // Lets the flag be changed without touching the profile; a successful load sets it to true by
    // itself.
    case PROFILE_TYPE.UPDATE_PROFILE_API_STATUS:
      return { ...state, isProfileAPICompleted: action.payload };
    case PROFILE_TYPE.UPDATE_PROFILE_SAVED:
      // Reads the typed details from `before`, because `state` has already been through
      // `unsavedAfter` for this very action and may no longer hold them.
      return { ...state, profileResponse: withTyped(state.profileResponse, before.unsavedProfile) };
    case PROFILE_TYPE.UPDATE_CONSENT_PROFILE_RESPONSE: {
      const { key, value, policyLookupResponse } = action.payload;
      const profile = state.profileResponse;
      return {
        ...state,
        profileResponse: getUpdatedProfileResponse(profile, key, value, policyLookupResponse),
      };
    }

    // Verifying the phone number
    case PROFILE_TYPE.DUPLICATE_PHONE_NUMBER:
      return { ...state, isUpdateProfile: action.isUpdateProfile };
    // A new code or a new attempt takes the last error away, so an old message isn't shown beside
    // it.
    case PROFILE_TYPE.POST_SEND_OTP:
    case PROFILE_TYPE.VERIFY_OTP:
      return { ...state, verifyOtpErrorMsg: null };
    // Both optional values fall back when left out: `isUpdateProfile` to false and the time to
    // null. Whoever shows the code entry again must pass them again, or they are lost.
    case PROFILE_TYPE.SHOW_HIDE_VERIFY_OTP:
      return {
        ...state,
        showVerifyOTP: action.payload,
        isUpdateProfile: action.isUpdateProfile ?? false,
        otpReceivedDateTime: action.otpReceivedDateTime ?? null,
      };
    case PROFILE_TYPE.OTP_LENGTH:
      return { ...state, otpLength: action.payload };
    case PROFILE_TYPE.VERIFY_OTP_ERROR_MSG:
      return { ...state, verifyOtpErrorMsg: action.payload };
    case PROFILE_TYPE.OTP_LIMIT_EXCEEDED:
      return { ...state, otpLimitExceeded: action.payload };
    case AUTH_TYPE.ACCOUNT_VERIFIED:
      return { ...state, isUpdateProfile: action.isUpdateProfile ?? false };

    // Payment
    case PROFILE_TYPE.GET_CARD_DETAILS:
      // A retry clears an earlier failure, but after a success the state stays as it is, so known
      // cards remain usable while they are loaded anew.
      return state.savedCardsLoad === 'FAILED' ? { ...state, savedCardsLoad: null } : state;
    case PROFILE_TYPE.GET_CARD_DETAILS_FAILURE:
      // Once cards have been loaded, a failed reload changes nothing. `FAILED` thus means that no
      // load has succeeded yet, not that the latest one went wrong.
      return state.savedCardsLoad === 'DONE' ? state : { ...state, savedCardsLoad: 'FAILED' };
    // An answer without a payload counts as an empty list and still as `DONE`. The primary card is
    // looked up in the list as it arrived, not in the reordered one.
    case PROFILE_TYPE.GET_CARD_DETAILS_SUCCESS: {
      const cards = action.payload ?? [];
      return {
        ...state,
        savedCardDetails: moveExpiredCardsToBottom(cards),
        savedCardsLoad: 'DONE',
        primaryCardId: getPrimaryCardId(cards),
      };
    }
    case PROFILE_TYPE.UPDATE_IS_FROM_ADD_CARD_SCREEN:
      return { ...state, isFromAddCardScreen: action.value };
    case PROFILE_TYPE.UPDATE_RECENT_PBL:
      return {
        ...state,
        recentPayByLinkAction: action.payload,
        isFromPayByLink: action.isFromPayByLink,
      };
    case PROFILE_TYPE.RESET_PBL:
      return { ...state, recentPayByLinkAction: null, isFromPayByLink: false };
    case PROFILE_TYPE.UPDATE_REFERRAL_CODE:
      return { ...state, referralCode: action.referralCode };

    // Guests
    case PROFILE_TYPE.SAVE_GUEST_PROFILE:
      // Replaces the guest's details as a whole, whereas the dine-in update below lays its fields
      // over those already there and also works when there are none.
      return { ...state, guestUserProfile: { ...action.payload } };
    case PROFILE_TYPE.UPDATE_DINE_IN_USER_PROFILE:
      return { ...state, guestUserProfile: { ...state.guestUserProfile, ...action.payload } };
    case PROFILE_TYPE.RESET_GUEST_PROFILE:
    case PROFILE_TYPE.RESET_DINE_IN_USER_PROFILE:
      return { ...state, guestUserProfile: null };
    case PROFILE_TYPE.SHOW_GUEST_BUTTON_LOADER:
      return { ...state, showGuestLoader: true };
    case PROFILE_TYPE.HIDE_GUEST_BUTTON_LOADER:
      return { ...state, showGuestLoader: false };
    case PROFILE_TYPE.UPDATE_DINE_IN_USER_ID:
      return { ...state, dineUserID: action.payload };

    // Merging accounts
    case PROFILE_TYPE.DUPLICATE_ACCOUNTS:
      // The readable addresses and the packed list belong to the same verification, so they are
      // stored together and cancelled together.
      return {
        ...state,
        associated_accounts: action.accounts,
        encodedAccount: action.encodedAccount,
      };
    case PROFILE_TYPE.MERGE_ACCOUNT_ACTION_CANCEL:
      return { ...state, associated_accounts: null, encodedAccount: null };
    case PROFILE_TYPE.MERGE_ACCOUNT_INITAITED:
      return { ...state, mergeAccountInitated: action.payload };
    // Lays only the given fields over the profile, so name, number and the rest outlive the merge
    // unless the payload names them.
    case PROFILE_TYPE.UPDATE_PROFILE_ID_ON_MERGE:
      return {
        ...state,
        profileResponse: { ...state.profileResponse, ...action.payload },
      };

    // Loyalty
    case PROFILE_TYPE.SET_LOYALTY_POINTS:
      return { ...state, loyaltyPointsData: action.payload };
    case BASKET_TYPE.LOYALTY_POINTS_ADDITIONAL_DATA:
      return { ...state, loyaltyPointsAdditionalData: action.payload };
    case PROFILE_TYPE.LOYALTY_TRANSACTIONS_LOADER:
      return { ...state, loyaltyTransactionLoader: action.payload };
    case PROFILE_TYPE.GET_LOYALTY_TRANSACTIONS_SUCCESS:
      // Also turns the loader off, so success needs no separate loader action; a failed load does.
      return storeTransactions(state, action.payload, action.refresh);
    default:
      // Returns `state` and not `before`: a change that `unsavedAfter` made for an action without
      // a case would be lost otherwise.
      return state;
  }
}
