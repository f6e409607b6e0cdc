import type { updateProfileLocally } from '../ProfileActions';
import { returnToOrder } from './returnToOrder';

/** An order that waited for these details goes on at once, while they are being saved. */
export function* makeUpdateProfileLocally({ payload }: ReturnType<typeof updateProfileLocally>) {
  const { isUpdateProfile = false, isFromReOrder = false } = payload;
  if (isUpdateProfile) yield* returnToOrder(isFromReOrder);
}
