/*
 * Answers who is ordering: whether two ids mean one user, whether somebody is signed in with more
 * than a guest's session, and whether guests may check out. Ids are compared as numbers, so '12'
 * matches 12, while 0, null or a word matches nothing, not even itself.
 */
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';

/** Ids come as numbers and as texts. */
export const isSameUser = (one: LooseNumber | Missing, other: LooseNumber | Missing): boolean =>
  Boolean(Number(one)) && Number(one) === Number(other);

export const isValidUserLoggedIn = (isGuest: boolean, isSignedIn: boolean): boolean =>
  !isGuest && isSignedIn;

interface GuestLogin {
  readonly isFranchiseGuestLoginEnabled: boolean;
  readonly isCustomerGuestLoginEnabled: Text;
}

/**
 * Each flavour reads its own setting; the other one has no effect.
 */
export const isGuestCheckoutEnabled = ({
  isFranchiseGuestLoginEnabled,
  isCustomerGuestLoginEnabled,
}: GuestLogin): boolean =>
  isCustomerApp()
    ? isCustomerGuestLoginEnabled === Constants.ENABLED
    : isFranchiseGuestLoginEnabled;
