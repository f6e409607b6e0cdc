import { getCurrentPageFromNavigation, goBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { put } from '#/K3VBaseModule/Store/effects';
import { giveUpReOrderAction } from '../../ReOrderActions';

/** Leaves the basket that waited for the order, unless the user has done so. */
export function* giveUp() {
  if (getCurrentPageFromNavigation() === 'basket') goBack();
  yield* put(giveUpReOrderAction());
}
