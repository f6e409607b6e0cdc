/*
 * Puts the question whether to delete a review to the customer and passes the answer on; it holds
 * no state, so the caller shows and hides it through isVisible.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { VIEW_ID } from '../ReviewViewIds';

interface RenderDeleteRequestModalProps {
  readonly screenName: string;
  readonly isVisible: boolean;
  readonly onDelete: () => void;
  /**
   * Runs for the No button and for a request to close alike, so dismissing the dialog counts as a
   * no.
   */
  readonly onClose: () => void;
}

/** Asks before a review is deleted. */
export function RenderDeleteRequestModal({
  screenName,
  isVisible,
  onDelete,
  onClose,
}: RenderDeleteRequestModalProps) {
  const { FEEDBACK_DELETE_MESSAGE, YES, NO } = useTexts();
  return (
    <K3VModal
      isVisible={isVisible}
      screenName={screenName}
      title=""
      descriptionId={VIEW_ID.CONFIRM_POPUP}
      description={FEEDBACK_DELETE_MESSAGE}
      positiveButtonText={YES}
      positiveButtonClicked={onDelete}
      negativeButtonText={NO}
      negativeButtonClicked={onClose}
      requestClose={onClose}
    />
  );
}
