/*
 * Shows the thanks for a guess, plays an animation if there is one, and later offers a button that
 * leads back to the order. PredictionSent runs two independent things from its mount: a timer that
 * reveals BackToOrder, and the count from useReturns, which restarts the animation. Leaving is up
 * to the caller, whose goBack is handed straight to the button.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { onAppStateChange } from '#/platform/device/appState';
import { Animation } from '#/platform/ui/animation';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { type GameLayout, useGuessScoreStyles } from './useGuessScoreStyles';

const SCREEN = SCREEN_OPTIONS.GUESS_THE_SCORE_SCREEN.route_name;
const BUTTON_AFTER_MS = 2000;

/** Counts how often the phone app came back to the front. */
function useReturns() {
  const [returns, setReturns] = useState(0);
  useEffect(() => {
    // In the browser nothing is subscribed, so the count stays 0 and the animation plays once.
    if (isWeb()) return;
    // What the subscription returns is handed to React as the effect's cleanup. The updater form
    // is needed because the effect runs once and would otherwise go on adding to the first count.
    return onAppStateChange((state) => state === 'active' && setReturns((count) => count + 1));
  }, []);
  return returns;
}

function BackToOrder({ onPress }: { readonly onPress: () => void }) {
  const texts = useTexts();
  const styles = useGuessScoreStyles();
  // The lazy initial state keeps one Animated.Value for the component's life; a new one per render
  // would throw the fade back to 0.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return (
    <Animated.View style={[styles.fullWidth, { opacity }]}>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.BACK_TO_ORDER_BUTTON}
        style={styles.submit}
        onPress={onPress}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.BACK_TO_ORDER_TEXT} style={styles.submitText}>
          {texts.BACK_TO_ORDER}
        </K3VText>
      </K3VTouchableOpacity>
    </Animated.View>
  );
}

interface PredictionSentProps {
  readonly animation: object | null;
  readonly layout: GameLayout;
  readonly goBack: () => void;
}

/** Says that the guess was taken, and after a moment leads back. */
export function PredictionSent({ animation, layout, goBack }: PredictionSentProps) {
  const texts = useTexts();
  const styles = useGuessScoreStyles();
  const returns = useReturns();
  const [canLeave, setCanLeave] = useState(false);
  useEffect(() => {
    // The third argument is passed on to setCanLeave. The button thus mounts after 2000 ms and,
    // with its fade of 1000 ms, is fully visible about 3 seconds after the thanks appeared.
    const timer = setTimeout(setCanLeave, BUTTON_AFTER_MS, true);
    // Stops the timer if the page is left before the button came.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[styles.sent, layout.sent]}>
      <K3VText
        role="heading"
        aria-level={1}
        aria-live="polite"
        screenName={SCREEN}
        id={VIEW_ID.PREDICTION_SUBMITTED_TEXT}
        style={styles.sentTitle}
      >
        {texts.PREDICTION_SUBMITTED}
      </K3VText>
      <K3VText
        screenName={SCREEN}
        id={VIEW_ID.PREDICTION_SUBMITTED_DESCRIPTION}
        style={styles.sentText}
      >
        {texts.PREDICTION_SUBMITTED_INFO}
      </K3VText>
      {animation && (
        <Animation key={returns} source={animation} loop={false} style={styles.goalPost} />
      )}
      {canLeave && <BackToOrder onPress={goBack} />}
    </View>
  );
}
