import type { RootState } from '#/App/rootReducer';
import {
  selectGuestUserProfile,
  selectIsGuestUser,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';

/** What the app knows of whoever pays. */
export const selectPayingProfile = (state: RootState) =>
  selectIsGuestUser(state) ? selectGuestUserProfile(state) : selectUserResponse(state);
