import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  setUserSelectedPrderOrderDateAction,
  showAskForPostCodePopUp,
  showSchdleIconAction,
} from '../MenuActions';

/** The next order in the app of one takeaway starts from the beginning. */
export function resetAskForPostCodePopup() {
  if (!isCustomerApp()) return;
  const { dispatch } = getStore();
  if (isWeb()) dispatch(showAskForPostCodePopUp(true));
  dispatch(showSchdleIconAction(true));
  dispatch(setUserSelectedPrderOrderDateAction(null));
}
