import type { RootState } from '#/App/rootReducer';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';

export const selectUserID = (state: RootState) => selectProfileResponseState(state)?.id;

export const selectUserProfile = (state: RootState) =>
  selectProfileResponseState(state) ?? undefined;

/** The account under which a guest orders at a table. */
export const selectDineUserID = (state: RootState) => state.profileState.dineUserID;

/** The other account of somebody who has two; set while they wait to be merged. */
export const selectEncodedAccount = (state: RootState) => state.profileState.encodedAccount;

export const selectPhoneNumberTypeToggle = ({ appConfiguratorState }: RootState): boolean =>
  appConfiguratorState.phone_number_v2 === true || appConfiguratorState.phoneNumberV2 === true;
