import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  selectDeliveryAddressAction,
  type updateDeliveryInstructionAction,
} from '../AddressActions';
import { isLocalAddress } from '../Utils/addressList';
import { idAfterMove } from './addLocalAddressToUser';
import { handleToastMessage } from './handleToastMessage';
import { idAfterChange, saveInAccount } from './saveInAccount';
import { updateLocalAddressList } from './updateLocalAddressList';

/** This order keeps the new instructions even when the account doesn't take them. */
export function* makeDeliveryInstructionUpdate({
  addressObj: asked,
  message,
}: ReturnType<typeof updateDeliveryInstructionAction>) {
  const id = yield* idAfterMove(asked.id);
  const addressObj = { ...asked, id };
  try {
    yield* updateLocalAddressList(addressObj, id);
    yield* put(selectDeliveryAddressAction(addressObj));
    if (!(yield* select(selectHasUserLoggedIn))) {
      const isSent = yield* makeUpdateBasketCall({ updateType: BASKET_UPDATE_TYPE.VIEW });
      if (!isSent) {
        handleToastMessage(undefined);
        return;
      }
    } else if (id && !isLocalAddress({ id })) {
      yield* idAfterChange(id, yield* saveInAccount(addressObj, id));
    }
    showInfoMessage(message);
  } catch (failure) {
    handleToastMessage(failure);
  }
}
