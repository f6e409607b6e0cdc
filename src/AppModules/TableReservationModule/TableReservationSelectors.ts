import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import type { ProfileFormContext } from '#/AppModules/ProfileModule/Utils/profileForm';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';

/** What the booking form's phone field reads of the state. */
export const selectBookingContext = createSelector(
  [
    selectUserResponse,
    selectS3Response,
    (state: RootState) => state.appConfiguratorState.show_phone_number_v2_for_table_booking,
    (state: RootState) => state.appConfiguratorState.show_phone_number_validation_for_table_booking,
  ],
  (
    profileResponse,
    s3ConfigResponse,
    phoneNumberV2,
    phoneNumberValidation,
  ): ProfileFormContext => ({
    profileResponse,
    s3ConfigResponse,
    countryIso: s3ConfigResponse?.country?.iso?.toUpperCase() ?? '',
    phoneNumberV2: Boolean(phoneNumberV2),
    phoneNumberValidation: Boolean(phoneNumberValidation),
  }),
);
