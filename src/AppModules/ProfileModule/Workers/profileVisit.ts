import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { PendingProfileUpdate } from '../ProfileModels';

interface HeldUpdate {
  /** Nobody else's profile may get it. */
  readonly userId: LooseNumber | undefined;
  readonly update: PendingProfileUpdate;
}

/** What the way from an order to the profile and back needs; it ends with the app. */
export const profileVisit: {
  /** An earlier order is being placed again. */
  isFromReOrder?: boolean;
  /** Waits until its phone number is proved. The store drops its own copy with each profile read. */
  heldUpdate?: HeldUpdate;
} = {};
