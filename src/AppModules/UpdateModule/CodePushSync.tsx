import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getSilentCodePushStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { useAppDispatch, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { reportFailure } from '#/platform/services/reportFailure';
import {
  INSTALL_MODE,
  type InstallMode,
  type SyncStatus,
  updates,
} from '#/platform/services/updates';
import { showDeliveryCollectionPopup } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { getLoaderProgressRoundOffValue } from './getLoaderProgressRoundOffValue';
import { UpdateProgress } from './UpdateProgress';

const SHOWN_AFTER_MS = 500;
/** Scripts that failed to start are offered again: the fault may have been the moment's. */
const ROLLBACK_RETRY = { delayInHours: 5 / 60, maxRetryAttempts: 100 };

function modeFor(isSilent: boolean, isMandatory: boolean | undefined): InstallMode | undefined {
  if (isSilent) return INSTALL_MODE.NEXT_RESTART;
  if (isMandatory === undefined) return undefined;
  return isMandatory ? INSTALL_MODE.IMMEDIATE : INSTALL_MODE.NEXT_RESTART;
}

/** Looks for newer scripts whenever it is mounted, and shows how far an urgent update is. */
export default function CodePushSync() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [isShown, setIsShown] = useState(false);
  const [progress, setProgress] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function follow(status: SyncStatus) {
    clearTimeout(timer.current);
    if (status !== 'downloading') {
      setIsShown(false);
      return;
    }
    dispatch(showDeliveryCollectionPopup(false));
    timer.current = setTimeout(() => setIsShown(true), SHOWN_AFTER_MS);
  }

  const look = useEffectEvent(async () => {
    const { countryBaseFeatureGateResponse } = store.getState().appState;
    const update = await updates.check(await updates.getDeploymentKey());
    const installMode =
      update &&
      modeFor(getSilentCodePushStatus(countryBaseFeatureGateResponse), update.isMandatory);
    if (!installMode) return;
    await updates.sync(
      { installMode, mandatoryInstallMode: installMode, rollbackRetryOptions: ROLLBACK_RETRY },
      (status) => installMode === INSTALL_MODE.IMMEDIATE && follow(status),
      (received, total) => setProgress(getLoaderProgressRoundOffValue(received, total)),
    );
  });
  useEffect(() => {
    // The next mount looks again.
    look().catch(reportFailure);
    return () => clearTimeout(timer.current);
  }, []);

  return <UpdateProgress isShown={isShown} progress={progress} />;
}
