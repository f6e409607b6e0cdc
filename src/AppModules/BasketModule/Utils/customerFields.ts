import type { RootState } from '#/App/rootReducer';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { deviceInformation } from '#/K3VBaseModule/Utils/DeviceInfo';

/** Who orders and on which device, as the service keeps it with a cart. */
export function customerFields(state: RootState) {
  const profile = selectUserResponse(state);
  return {
    ...deviceInformation,
    customers_id: profile?.id,
    email: profile?.email,
    firstname: profile?.first_name,
    lastname: profile?.last_name,
    phone: profile?.phone,
    country_code: profile?.phoneCountryCode,
    notify_token: state.pushNotificationState.deviceToken ?? undefined,
  };
}
