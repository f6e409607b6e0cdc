/*
 * Starts the reception of pushes when it is mounted and, if permission turns out to be refused,
 * opens a dialog that leads to the device's settings. The start reports a refusal through a
 * callback, which sets the only state held here.
 */
import { useEffect, useState } from 'react';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { DeliveredNotifications } from '#/platform/services/push/DeliveredNotifications';
import { openNotificationSettings } from '#/platform/services/push/openNotificationSettings';
import { reportFailure } from '#/platform/services/reportFailure';
import { startPushes } from './Utils/startPushes';

/** Receives the app's pushes for as long as it runs; shows only the question for permission. */
export default function PushNotificationManager() {
  const texts = useTexts();
  const [isAsking, setIsAsking] = useState(false);
  useEffect(() => {
    // The empty dependency list keeps a new render from installing the listeners again. Nobody
    // awaits the promise, so its failure has to be caught here.
    startPushes(() => setIsAsking(true)).catch(reportFailure);
  }, []);

  const close = () => setIsAsking(false);
  return (
    <>
      <K3VModal
        isVisible={isAsking}
        requestClose={close}
        description={`${AppConfig.APP_NAME} ${texts.PERMISSION_DESCRIPTION}`}
        positiveButtonText={texts.ALLOW}
        positiveButtonClicked={() => {
          // Closes before the settings open, so the question is gone whether or not opening them
          // succeeds.
          close();
          openNotificationSettings().catch(showFailedPress);
        }}
        negativeButtonText={texts.CANCEL}
        negativeButtonClicked={close}
      />
      <DeliveredNotifications />
    </>
  );
}
