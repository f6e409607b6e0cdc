import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import {
  changeGroupOrderPromptModal,
  proceedToGOPaymentAction,
  updateGroupOrderPrompt,
} from '../../BasketGroupActions';
import { selectGroupActionParams, selectIsGroupOrderCashPayment } from '../../BasketGroupSelectors';
import { GroupOrderingModal } from './GroupOrderingModal';

interface GroupOrderPromptModalProps {
  readonly showGroupOrderPrompt: boolean;
}

/** Before its creator pays, the group is locked; he is asked first. */
export function GroupOrderPromptModal({ showGroupOrderPrompt }: GroupOrderPromptModalProps) {
  const texts = useTexts();
  const { dispatch, getState } = useAppStore();

  function proceed() {
    const state = getState();
    const payment = selectGroupActionParams(state);
    dispatch(changeGroupOrderPromptModal(false));
    dispatch(
      proceedToGOPaymentAction(
        selectIsGroupOrderCashPayment(state)
          ? { ...payment, isGroupOrderCashPayment: true }
          : payment,
      ),
    );
  }
  return (
    <GroupOrderingModal
      visible={showGroupOrderPrompt}
      headerText={texts.GO_PROMPT_POPUP_HEADER}
      contentText={texts.GO_PROMPT_POPUP_CONTENT}
      footerNegativeButtonText={texts.CANCEL}
      footerNegativeButtonClick={() => dispatch(updateGroupOrderPrompt(false))}
      footerPositiveButtonText={texts.CONTINUE}
      footerPositiveButtonClick={proceed}
    />
  );
}
