/*
 * Two dialogs that explain why the position can't be read and offer a way to the settings. Both
 * are thin wrappers around SettingsSheet and differ only in their words and in the function that
 * opens the settings.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VBottomSheetModal } from '#/K3VBaseModule/UI/CustomUI/K3VBottomSheetModal/K3VBottomSheetModal';
import { goToAppSettings, openSettings } from '../../Location/locationFailures';

interface SheetProps {
  readonly isVisible: boolean;
  readonly onHide: () => void;
}

interface SettingsSheetProps extends SheetProps {
  readonly title: string;
  readonly description: string;
  readonly open: () => Promise<void>;
}

/**
 * onHide and open are taken out because they are wired to the buttons here; visibility, title and
 * description pass straight through.
 */
function SettingsSheet({ onHide, open, ...sheet }: SettingsSheetProps) {
  const texts = useTexts();
  return (
    <K3VBottomSheetModal
      {...sheet}
      positiveButtonText={texts.SETTINGS}
      positiveButtonClicked={() => {
        // Hidden first, so that the sheet isn't still up when the user comes back from the
        // settings.
        onHide();
        void open();
      }}
      negativeButtonText={texts.CANCEL}
      negativeButtonClicked={onHide}
      requestClose={onHide}
    />
  );
}

export function LocationPermissionsModal(props: SheetProps) {
  const texts = useTexts();
  return (
    <SettingsSheet
      {...props}
      title={texts.TURN_ON_LOCATION_PERMISSION}
      description={texts.LOCATION_BLOCKED}
      open={openSettings}
    />
  );
}

export function MasterLocationModal(props: SheetProps) {
  const texts = useTexts();
  return (
    <SettingsSheet
      {...props}
      title={texts.TURN_ON_DEVICE_LOCATION}
      description={texts.TURN_ON_DEVICE_LOCATION_DESCRIPTION}
      open={goToAppSettings}
    />
  );
}
