/*
 * Checks for newer scripts on mount and hands any that are found to the sync of the update
 * service. Only an urgent update, one that is mandatory while silent updates are off, is installed
 * at once and followed on screen. Its statuses switch the cover on and off through a timer, and
 * its byte counts become the progress that UpdateProgress draws.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getSilentCodePushStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { useAppDispatch, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { UNAVAILABLE } from '#/platform/services/recorder';
import { reportFailure } from '#/platform/services/reportFailure';
import { updates } from '#/platform/services/updates';
import { INSTALL_MODE, type SyncStatus } from '#/platform/services/updates/types';
import { showDeliveryCollectionPopup } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { getLoaderProgressRoundOffValue } from './getLoaderProgressRoundOffValue';
import { UpdateProgress } from './UpdateProgress';

/**
 * A download that is over sooner than this shows no cover, which would only flash.
 */
const SHOWN_AFTER_MS = 500;
/** Scripts that failed to start are offered again: the fault may have been the moment's. */
const ROLLBACK_RETRY = { delayInHours: 5 / 60, maxRetryAttempts: 100 };

/** Looks for newer scripts whenever it is mounted, and shows how far an urgent update is. */
export default function CodePushSync() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [isShown, setIsShown] = useState(false);
  const [progress, setProgress] = useState(0);
  const timer = useTimer();

  function follow(status: SyncStatus) {
    // Stopped at every status: a cover still waiting to appear must not come up after the download
    // has ended, and a repeated 'downloading' begins the delay anew.
    timer.stop();
    if (status !== 'downloading') {
      setIsShown(false);
      return;
    }
    dispatch(showDeliveryCollectionPopup(false));
    timer.start(SHOWN_AFTER_MS, () => setIsShown(true));
  }

  // As an effect event it is no dependency of the effect below, which therefore runs on mount and
  // not at each render.
  const look = useEffectEvent(async () => {
    const { countryBaseFeatureGateResponse } = store.getState().appState;
    const update = await updates.check();
    if (!update || update === UNAVAILABLE) return;
    // A mandatory update with the silent gate enabled is not urgent: it waits for the next restart
    // and its statuses are ignored.
    const isUrgent = update.isMandatory && !getSilentCodePushStatus(countryBaseFeatureGateResponse);
    await updates.sync(
      {
        installMode: isUrgent ? INSTALL_MODE.IMMEDIATE : INSTALL_MODE.NEXT_RESTART,
        rollbackRetryOptions: ROLLBACK_RETRY,
        // Hands back the promise of the flush, so that state still waiting to be written can reach
        // storage first.
        beforeRestart: async () => store.persistor?.flush(),
      },
      (status) => isUrgent && follow(status),
      (received, total) => setProgress(getLoaderProgressRoundOffValue(received, total)),
    );
  });
  useEffect(() => {
    // The next mount looks again.
    look().catch(reportFailure);
  }, []);

  return <UpdateProgress isShown={isShown} progress={progress} />;
}
