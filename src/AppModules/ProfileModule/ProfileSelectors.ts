import type { RootState } from '#/App/rootReducer';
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
export const selectSavedEmail = (state: RootState) => state.profileState.liveProfileData?.email;

/** Of the newer scheme; the basket has the same. */
export const selectLoyaltyData = (state: RootState) =>
  state.profileState.loyaltyPointsAdditionalData;
