import { useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { APP_FEEDBACK_CONFIG } from '../AppFeedbackConstants';
import { AppFeedbackModal } from './AppFeedbackModal';
import { FloatingFeedbackButton } from './FloatingFeedbackButton';

const PAGES: readonly (string | undefined)[] = [
  SCREEN_OPTIONS.ACCOUNT.route_name,
  SCREEN_OPTIONS.PROFILE.route_name,
];

function watchRoutes(listener: () => void) {
  const stops = [
    navigationRef.addListener('ready', listener),
    navigationRef.addListener('state', listener),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

function useIsShown() {
  const isWanted = useAppSelector(
    ({ appState }) =>
      isCustomerApp() || appState.initialConfigWeb?.features?.isFeedbackWidgetEnabled === true,
  );
  const isHidden = useAppSelector(({ appFeedbackState }) => appFeedbackState.hideFeedback);
  const route = useSyncExternalStore(watchRoutes, () => navigationRef.getCurrentRoute()?.name);
  return isWeb() && isWanted && !isHidden && PAGES.includes(route);
}

/** Lets visitors of the site's account pages say what they think of it. */
export function AppFeedback() {
  const isShown = useIsShown();
  const [isOpen, setIsOpen] = useState(false);
  const [comment, setComment] = useState('');
  const autoClose = useTimer();
  // What hasn't arrived isn't thanked for any longer.
  const losses = useAppSelector(({ appFeedbackState }) => appFeedbackState.lostFeedback);
  const [lossesBefore, setLossesBefore] = useState<number>();
  // He may send his text again at once.
  useEffect(() => {
    if (losses > 0) autoClose.stop();
  }, [losses, autoClose]);

  function close() {
    autoClose.stop();
    setIsOpen(false);
  }
  function onUpdateFeedbackSubmission() {
    setLossesBefore(losses);
    autoClose.start(APP_FEEDBACK_CONFIG.AUTO_CLOSE_TIMEOUT, close);
  }

  if (!isShown) return null;
  return (
    <View nativeID="feedback-container">
      {!isOpen && <FloatingFeedbackButton onPress={() => setIsOpen(true)} />}
      <AppFeedbackModal
        isOpen={isOpen}
        isFeedbackSubmitted={lossesBefore === losses}
        comment={comment}
        onEdit={setComment}
        onUpdateFeedbackSubmission={onUpdateFeedbackSubmission}
        onClose={close}
      />
    </View>
  );
}
