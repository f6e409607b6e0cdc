import type { RootState } from '#/App/rootReducer';
import { isSameNumber } from '#/K3VBaseModule/Selectors/typedProfile';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';

export const selectUserID = (state: RootState) => selectProfileResponseState(state)?.id;

export const selectUserProfile = (state: RootState) =>
  selectProfileResponseState(state) ?? undefined;

export const selectProfileState = (state: RootState) => state.profileState;

/** An order waits for what the profile lacks. */
export const selectIsUpdateProfile = (state: RootState) => state.profileState.isUpdateProfile;

export const selectReferralCode = (state: RootState) => state.profileState.referralCode;

/** The payment by link to go on with once the profile is complete. */
export const selectRecentPBLAction = (state: RootState) => state.profileState.recentPayByLinkAction;

export const selectIsPBLProfileUpdate = (state: RootState) => state.profileState.isFromPayByLink;

/** The other accounts that have the proved phone number. */
export const selectAssociatedAccounts = (state: RootState) =>
  state.profileState.associated_accounts;

/** Where the next page of loyalty transactions begins. */
export const selectLastEvaluatedKey = (state: RootState) =>
  state.profileState.loyaltyTransactions?.lastEvaluatedKey;

/** The account under which a guest orders at a table. */
export const selectDineUserID = (state: RootState) => state.profileState.dineUserID;

/** The same accounts as the server packed them; a merge sends them back. */
export const selectEncodedAccount = (state: RootState) => state.profileState.encodedAccount;

export const selectPhoneNumberTypeToggle = ({ appConfiguratorState }: RootState): boolean =>
  appConfiguratorState.phone_number_v2 === true || appConfiguratorState.phoneNumberV2 === true;

/** The one that the server has, whatever is being typed. */
export const selectSavedEmail = (state: RootState) => state.profileState.profileResponse?.email;

/** The form shows what is neither saved nor on its way. */
export function selectIsProfileUnsaved({ profileState }: RootState): boolean {
  const unsaved = profileState.unsavedProfile;
  return Boolean(unsaved) && unsaved?.state !== 'SENDING';
}

/** Why the last update isn't saved; an empty text for a reason that nobody knows. */
export function selectUpdateFailure({ profileState }: RootState): string | undefined {
  const unsaved = profileState.unsavedProfile;
  return unsaved?.state === 'FAILED' || unsaved?.state === 'UNPROVED' ? unsaved.reason : undefined;
}

/** The number that the user wants to be called at isn't his profile's, so far. */
export function selectIsNumberUnsaved({ profileState }: RootState): boolean {
  const { profileResponse, unsavedProfile: unsaved } = profileState;
  const isStuck = unsaved?.state === 'AWAITING_CODE' || unsaved?.state === 'FAILED';
  return isStuck && !isSameNumber(unsaved.details, profileResponse);
}

/** Of the newer scheme; the basket has the same. */
export const selectLoyaltyData = (state: RootState) =>
  state.profileState.loyaltyPointsAdditionalData;
