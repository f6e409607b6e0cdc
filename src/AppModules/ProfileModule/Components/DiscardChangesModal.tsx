/*
 * Asks by two buttons what to do with unsaved changes, logs the answer under the caller's screen
 * name and passes it on. Unless the caller gives other texts, the positive button saves and the
 * negative one discards. The dialog keeps no state: the caller shows and hides it.
 */
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { useDialogWidth } from './useDialogWidth';

interface DiscardChangesModalProps {
  readonly isVisible: boolean;
  readonly screenName: string;
  readonly analyticsScreenName: string;
  readonly handlePositiveButtonClicked: () => void;
  readonly handleNegativeButtonClicked: () => void;
  /** For a press beside the dialog, and for the back button. */
  readonly requestClose: () => void;
  readonly onModalHide?: () => void;
  readonly title?: string;
  readonly description?: string;
  readonly positiveButtonText?: string;
  readonly negativeButtonText?: string;
}

/** Asks what to do with changes that aren't saved. */
export function DiscardChangesModal({
  analyticsScreenName,
  handlePositiveButtonClicked,
  handleNegativeButtonClicked,
  ...dialog
}: DiscardChangesModalProps) {
  const texts = useTexts();
  const { primaryColor } = useColors();
  const width = useDialogWidth();
  // The order of the props matters. The texts stand before the spread, so those of the caller
  // replace them, and one passed explicitly as undefined does so too. Styles and press handlers
  // stand after it and are fixed.
  return (
    <K3VModal
      title={texts.ATTENTION}
      description={texts.UNSAVED_DIALOG_DESCRIPTION}
      positiveButtonText={texts.SAVE}
      negativeButtonText={texts.DISCARD}
      {...dialog}
      isTitleVisible={false}
      textAllCaps
      positiveButtonStyle={{ backgroundColor: primaryColor }}
      modalContainerStyle={width}
      positiveButtonClicked={() => {
        // Logged before the handler runs, so the answer is recorded even if the handler fails.
        // Closing by requestClose logs nothing here.
        logEvent(analyticsScreenName, ANALYTICS_EVENTS.POSITIVE_BUTTON_CLICKED);
        handlePositiveButtonClicked();
      }}
      negativeButtonClicked={() => {
        logEvent(analyticsScreenName, ANALYTICS_EVENTS.NEGATIVE_BUTTON_CLICKED);
        handleNegativeButtonClicked();
      }}
    />
  );
}
