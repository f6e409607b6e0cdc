import type { ReactNode } from 'react';
import {
  selectHasStartFailed,
  selectIsStartingAgain,
} from '#/AppModules/StartupModule/StartupSelectors';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { CardPage } from '#/K3VBaseModule/Navigation/CardPage';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';

/** The way by which staff get away from a back end that doesn't answer. */
const OPEN_WITHOUT_START: readonly string[] = [
  SCREEN_OPTIONS.ACCOUNT.route_name,
  SCREEN_OPTIONS.CONFIGURATOR.route_name,
  SCREEN_OPTIONS.AUTOMATION.route_name,
];

interface StartGateProps {
  readonly routeName: string;
  readonly children: ReactNode;
}

/** Stands in for a screen while the start has failed; the address stays, and the screen then opens anew. */
export function StartGate({ routeName, children }: StartGateProps) {
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(selectHasStartFailed);
  const isStartingAgain = useAppSelector(selectIsStartingAgain);
  if (!(hasFailed || isStartingAgain) || OPEN_WITHOUT_START.includes(routeName)) return children;
  if (isStartingAgain) return <LoadingScreen />;
  return (
    <CardPage>
      <FailedView
        message={texts.GENERIC_ERROR_MSG}
        onRetry={() => dispatch(appInitialSetupAction())}
      />
    </CardPage>
  );
}
