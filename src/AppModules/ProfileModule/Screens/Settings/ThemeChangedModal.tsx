/*
 * Tells which theme was chosen and restarts the app when the user agrees. The parent owns the
 * visibility and the theme.
 */
import { THEME_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { restart } from '#/platform/device/restart';

const RESTART_MS = 500;

interface ThemeChangedModalProps {
  readonly showModal: boolean;
  readonly closeModal: () => void;
  readonly selectedTheme: string;
}

/** Phones draw a new theme only after a restart. The back button leaves that for the next start. */
export function ThemeChangedModal(props: ThemeChangedModalProps) {
  const { showModal, closeModal, selectedTheme } = props;
  const texts = useTexts();
  // Keyed by the theme's constant; a theme that is not among the three gives an empty description.
  const descriptions: Readonly<Record<string, string>> = {
    [THEME_CONSTANTS.AUTO]: texts.THEME_AUTO,
    [THEME_CONSTANTS.LIGHT]: texts.THEME_LIGHT,
    [THEME_CONSTANTS.DARK]: texts.THEME_DARK,
  };
  return (
    <K3VModal
      isVisible={showModal}
      requestClose={closeModal}
      dialogCancelable={false}
      title={texts.THEME_CHANGED}
      description={descriptions[selectedTheme] ?? ''}
      positiveButtonText={texts.OKAY}
      positiveButtonClicked={() => {
        // The dialog is asked to close first, and the restart follows 500 ms later, which leaves
        // it time to go. The timer is not tied to the component, so it fires even after an
        // unmount.
        closeModal();
        setTimeout(restart, RESTART_MS);
      }}
    />
  );
}
