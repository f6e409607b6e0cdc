import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { updateProfileLocally } from '../ProfileActions';
import { profileVisit } from './profileVisit';

/** An order that waited for these details goes on at once, while they are being saved. */
// biome-ignore lint/correctness/useYield: a worker
export function* makeUpdateProfileLocally({ payload }: ReturnType<typeof updateProfileLocally>) {
  const { isUpdateProfile = false, isFromReOrder = false } = payload;
  if (!isUpdateProfile) return;
  handleNavigation('basket', { isProfileUpdated: true, isFromReOrder });
  profileVisit.isFromReOrder = undefined;
}
