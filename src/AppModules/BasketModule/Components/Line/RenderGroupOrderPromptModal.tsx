/*
 * Wraps K3VModal with the texts and buttons of the second question, leaving its visibility and the
 * outcome of each answer to the owner.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { SCREEN_NAME } from '../../BasketConstants';

interface RenderGroupOrderPromptModalProps {
  readonly groupOrderPromptModal: boolean;
  /**
   * Runs on OK. The owner has to hide the prompt as well as remove the line.
   */
  readonly proceedGroupOrderclear: () => void;
  readonly closeGroupOrderPrompt: () => void;
}

/**
 * Kept outside the component, so each render passes the same object.
 */
const WIDEST = { maxWidth: 500 };

/** Asks the creator of a group, before the last line goes and the group with it. */
export function RenderGroupOrderPromptModal({
  groupOrderPromptModal,
  proceedGroupOrderclear,
  closeGroupOrderPrompt,
}: RenderGroupOrderPromptModalProps) {
  const texts = useTexts();
  return (
    <K3VModal
      screenName={SCREEN_NAME.BASKET_SCREEN}
      isVisible={groupOrderPromptModal}
      requestClose={closeGroupOrderPrompt}
      description={texts.GO_PROMPT_MESSAGE}
      positiveButtonText={texts.OK}
      positiveButtonClicked={proceedGroupOrderclear}
      negativeButtonText={texts.CANCEL}
      negativeButtonClicked={closeGroupOrderPrompt}
      allergyModalStyle={WIDEST}
    />
  );
}
