/*
 * Offers deletion of the address being edited and asks for confirmation first. The button checks
 * the form's params and the store to decide whether it appears at all. A confirmed deletion closes
 * the question, leaves the screen and then dispatches the action.
 */
import { useState } from 'react';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { deleteAddressAction } from '../../AddressActions';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import { SCREEN_NAME, VIEW_ID } from '../../AddressViewConstants';
import { type FormParams, isEditing } from './addressForm';
import { useFormStyles } from './useFormStyles';

/** Outside the address book, an address that is in use can't be deleted. */
export function DeleteButton({ params }: { readonly params: FormParams }) {
  const styles = useFormStyles();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const [isAsking, setIsAsking] = useState(false);
  // Undefined when the form was opened without an address; remove checks for that before it acts.
  const id = params.data?.id;
  // The selector reduces both addresses to one boolean, so the button redraws for the store only
  // when that answer changes.
  const isInUse = useAppSelector(({ addressState: { selectedAddress, deliveryAddress } }) =>
    [selectedAddress, deliveryAddress].some((used) => isSameId(used?.id, id)),
  );
  const isFromBook = params.source === ADDRESS_FORM_TYPE.ADDRESS_BOOK;
  // This return must stay below the hooks, which have to run in the same order on every render. An
  // address opened from the book passes even if it is in use; from elsewhere it must be an edit of
  // an unused one.
  if (!isFromBook && (!isEditing(params) || isInUse)) return null;

  const close = () => setIsAsking(false);
  // An invalid id ends here with a message, and the form stays open.
  function remove() {
    close();
    if (!isValidElement(id)) {
      showErrorMessage(texts.WENT_WRONG);
      return;
    }
    logAction(ANALYTICS_SCREENS.DELIVERY_ADDRESS, ANALYTICS_EVENTS.DELETE_ADDRESS);
    // Going back comes before the dispatch, so the screen doesn't wait for the deletion to finish.
    handleGoBack();
    dispatch(deleteAddressAction(id));
  }

  return (
    <>
      <Button
        screenName={SCREEN_NAME.ADD_ADDRESS}
        id={VIEW_ID.DELETE_BUTTON}
        color="default"
        uppercase
        style={styles.fill}
        onPress={() => setIsAsking(true)}
      >
        {texts.DELETE_MY_ACCOUNT_DELETE}
      </Button>
      <K3VModal
        screenName={SCREEN_NAME.ADD_ADDRESS}
        descriptionId={VIEW_ID.DELETE_ADDRESS_MODAL}
        isVisible={isAsking}
        description={texts.DELETE_ADDRESS_ALERT_MSG}
        positiveButtonText={texts.YES}
        positiveButtonClicked={remove}
        negativeButtonText={texts.NO}
        negativeButtonClicked={close}
        requestClose={close}
      />
    </>
  );
}
