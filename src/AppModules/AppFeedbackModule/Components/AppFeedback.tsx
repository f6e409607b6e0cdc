/*
 * Owns the widget's state: whether the panel is open, the text, and the loss count at the last
 * sending. Thanks are shown while that count equals the store's, and a timer then closes the
 * panel.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { APP_FEEDBACK_CONFIG } from '../AppFeedbackConstants';
import { AppFeedbackModal } from './AppFeedbackModal';
import { FloatingFeedbackButton } from './FloatingFeedbackButton';
import { useIsFeedbackOffered } from './useIsFeedbackOffered';

/** Lets visitors of the site's account pages say what they think of it. */
export function AppFeedback() {
  const isShown = useIsFeedbackOffered();
  const [isOpen, setIsOpen] = useState(false);
  const [comment, setComment] = useState('');
  const autoClose = useTimer();
  // What hasn't arrived isn't thanked for any longer.
  const losses = useAppSelector(({ appFeedbackState }) => appFeedbackState.lostFeedback);
  // Undefined equals no count, so the form comes first. Sent at 0, 0 === 0 gives thanks; a loss
  // makes it 1 and the form returns with its text.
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

  // Stands after the hooks, which must run on each render; the text outlives a hidden spell.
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
