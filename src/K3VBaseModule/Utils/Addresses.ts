/*
 * Turns addresses and contact details into flat records for analytics and error logs, and picks
 * the address to start from out of an earlier session. The functions share no state and leave
 * their arguments as they are. They accept missing input and answer it with empty texts, undefined
 * or null.
 */
import { USER_TYPES } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';

interface Address {
  readonly latitude?: unknown;
  readonly longitude?: unknown;
  readonly house_number?: unknown;
  readonly address_line1?: unknown;
  readonly address_line2?: unknown;
  readonly postcode?: unknown;
}

/**
 * Either an address itself or, for a match among the saved ones, a wrapper with the address inside
 * and the distance beside it.
 */
type AddressChoice = Address & { readonly address?: Address | null; readonly distance?: unknown };

/** What analytics hears of an address, and of how far away the device was. */
export function getAddressMeta(
  currentLatitude: unknown,
  currentLongitude: unknown,
  choice: AddressChoice | null | undefined,
  isSavedMatch = false,
): Readonly<Record<string, unknown>> {
  // With `isSavedMatch` the address must sit under `address`; a flat one then yields the empty
  // record below.
  const address = isSavedMatch ? choice?.address : choice;
  if (!address) return {};
  return {
    currentLocationLat: currentLatitude ?? '',
    currentLocationLng: currentLongitude ?? '',
    latitude: address.latitude ?? '',
    longitude: address.longitude ?? '',
    houseNo: address.house_number ?? '',
    addressLine1: address.address_line1 ?? '',
    addressLine2: address.address_line2 ?? '',
    postCode: address.postcode ?? '',
    ...(isSavedMatch && { diffrenceOfDistance: choice?.distance ?? '' }),
  };
}

interface PreviousSession<Searched, Saved> {
  readonly lastSearchedAddress?: Searched | null;
  readonly savedAddressList?: readonly Saved[] | null;
  readonly isUserLoggedIn?: boolean;
}

/**
 * The last search wins over saved addresses, and the first saved one counts only for a signed-in
 * user. An empty list gives undefined, which the last `??` turns into null.
 */
export const getPreviousSessionLocation = <Searched, Saved>({
  lastSearchedAddress,
  savedAddressList,
  isUserLoggedIn,
}: PreviousSession<Searched, Saved>): Searched | Saved | null =>
  lastSearchedAddress ?? (isUserLoggedIn ? savedAddressList?.[0] : null) ?? null;

interface ContactProfile {
  readonly phone?: string | null;
  readonly email?: string | null;
}

/**
 * For a guest `customer_id` is left out altogether, since spreading false adds no key. A null
 * phone or email becomes undefined, while the order's id passes through as it came.
 */
export const constructErrorLogForAddress = (
  isSignedIn: boolean,
  orderId: LooseNumber | Missing,
  customerId: LooseNumber | Missing,
  profile: ContactProfile | Missing,
) => ({
  phone_no: profile?.phone ?? undefined,
  email: profile?.email ?? undefined,
  order_id: orderId,
  user_type: isSignedIn ? USER_TYPES.LOGGED_IN : USER_TYPES.GUEST,
  ...(isSignedIn && { customer_id: customerId }),
});
