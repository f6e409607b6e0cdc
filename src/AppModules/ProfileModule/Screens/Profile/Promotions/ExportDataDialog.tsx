/*
 * Shows the saved address of the account and, on confirmation, requests an export of the user's
 * data to it. The address is read from the store and cannot be altered by this dialog's own code.
 * A press on the positive button runs send, which checks the address, closes the dialog, logs the
 * action and dispatches the request, in that order.
 */
import { View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { checkIsValidEmail } from '#/K3VBaseModule/Utils/Guards';
import { ProfileDetails } from '../../../Components/ProfileDetails';
import { useDialogWidth } from '../../../Components/useDialogWidth';
import { exportDataAction } from '../../../ProfileActions';
import { ProfileConstants } from '../../../ProfileConstants';
import { selectSavedEmail } from '../../../ProfileSelectors';
import { VIEW_ID } from '../../../ProfileViewIds';

const SCREEN = SCREEN_OPTIONS.PROFILE.route_name;
const { DEVICE_INFO, EXPORT } = ProfileConstants;

interface DialogProps {
  readonly isVisible: boolean;
  readonly close: () => void;
}

/** Has the user's data mailed to the address that his account has. */
export function ExportDataDialog({ isVisible, close }: DialogProps) {
  const { dispatch, getState } = useAppStore();
  const texts = useTexts();
  const width = useDialogWidth();
  // Edits in the profile form that are not saved yet do not show up here, so the data cannot go to
  // an address that was merely typed.
  const email = useAppSelector(selectSavedEmail);

  function send() {
    // The address may be missing, as the fallback to an empty text below shows. An invalid one
    // raises a message and leaves the dialog open, with nothing logged or sent.
    if (!checkIsValidEmail(email)) {
      showFailedPress(texts.INVALID_EMAIL);
      return;
    }
    close();
    logAction(ANALYTICS_SCREENS.PROFILE, ANALYTICS_EVENTS.EXPORT_DATA);
    // The consent id is read at the press and not when the dialog was drawn.
    dispatch(exportDataAction(email, getState().authState.consentId, DEVICE_INFO, EXPORT));
  }

  return (
    <K3VModal
      isVisible={isVisible}
      screenName={SCREEN}
      title={texts.EXPORT_MY_DATA}
      customView={() => (
        <View style={{ marginTop: 16 }}>
          <ProfileDetails
            screenName={SCREEN}
            viewId={VIEW_ID.EXPORT_MAIL_TEXT}
            labelId={texts.EMAIL_ID}
            value={email ?? ''}
          />
        </View>
      )}
      modalContainerStyle={width}
      positiveButtonText={texts.EXPORT_MY_DATA_EXPORT}
      positiveButtonClicked={send}
      negativeButtonText={texts.CANCEL}
      negativeButtonClicked={close}
      requestClose={close}
    />
  );
}
