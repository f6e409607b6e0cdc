/*
 * Decides at launch whether the stored version numbers call for an update, and shows a dialog that
 * is either binding or can be declined. The verdict is kept in component state, and an effect
 * raises the dialog flag in the store; the flag is lowered when the modal reports that it is
 * hidden. OK reads the store afresh and opens the store page, with a failed attempt shown as a
 * message.
 */
import { useEffect, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectStorePages } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { showUpdateDialogAction } from '#/K3VBaseModule/UIState/UIStateActions';
import { handleReDirectToStoreReview } from '#/K3VBaseModule/Utils/DeviceActions';
import {
  isForceUpdateAvailable,
  isOptionalUpdateAvailable,
} from '#/K3VBaseModule/Utils/DeviceInfo';
import { getAppName } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { APP_UPDATE_CONSTANTS } from './UpdateConstants';

const { updateType } = APP_UPDATE_CONSTANTS;

function openStorePage(state: RootState) {
  const { ios, android } = selectStorePages(state);
  const { profileResponse } = state.profileState;
  const countryIso = state.appState.s3ConfigResponse?.country?.iso;
  handleReDirectToStoreReview(profileResponse, undefined, ios, android, countryIso, false).catch(
    showFailedPress,
  );
}

function neededUpdate({ updateState }: RootState) {
  // Asked first, so that when both numbers are newer, as with 99.0.0 for each, the update is
  // forced and not optional.
  if (isForceUpdateAvailable(updateState.forcedVersionNumber)) return updateType.Forced;
  return isOptionalUpdateAvailable(updateState.optionalVersionNumber)
    ? updateType.OPTIONAL
    : undefined;
}

/** Decides once a launch, by what an earlier launch was told: nobody is stopped while he orders. */
export default function AppUpdateManager() {
  const texts = useTexts();
  const store = useAppStore();
  // Read through the store without a subscription: an answer that arrives during this launch
  // changes the state but not this dialog.
  const [update] = useState(() => neededUpdate(store.getState()));
  const [isDismissed, setIsDismissed] = useState(false);
  useEffect(() => {
    if (update) store.dispatch(showUpdateDialogAction(true));
  }, [update, store]);
  if (!update) return null;

  const isForced = update === updateType.Forced;
  // For a forced update this sets false again, so OK, the back gesture and every other way that
  // ends here leave the dialog open.
  const dismiss = () => setIsDismissed(!isForced);
  return (
    <K3VModal
      isVisible={!isDismissed}
      title={texts.UPDATE}
      description={
        isForced
          ? texts.formatString(texts.APP_UPDATE_NEEDED, getAppName() ?? 'App')
          : texts.APP_UPDATE_AVAILABLE
      }
      positiveButtonText={texts.OK}
      positiveButtonClicked={() => {
        dismiss();
        openStorePage(store.getState());
      }}
      negativeButtonText={isForced ? undefined : texts.CANCEL}
      negativeButtonClicked={dismiss}
      dialogCancelable={!isForced}
      requestClose={dismiss}
      onModalHide={() => store.dispatch(showUpdateDialogAction(false))}
    />
  );
}
