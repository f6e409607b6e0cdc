/*
 * Shows an animation behind a single button whose press dispatches getUserLocationAction.
 * useStarts counts how often the animation should have begun, and the screen uses that count both
 * as the key of the animation and as the sign that it may play. The screen itself doesn't
 * navigate; what follows the press is up to the action.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { getUserLocationAction } from '#/K3VBaseModule/AppState/StartupActions';
import location from '#/K3VBaseModule/Images/Animations/location.json';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { onAppStateChange } from '#/platform/device/appState';
import { Animation } from '#/platform/ui/animation';

const UNTIL_PLAYING_MS = 1000;

/**
 * How often the animation has begun: soon after the screen has come, and with each return to the app,
 * since a phone may have stopped it in the background.
 */
function useStarts(): number {
  // 0 means not begun yet: the animation is mounted but stands still.
  const [starts, setStarts] = useState(0);
  useEffect(() => {
    // Counts on from the previous value, since this function is made once, in the first effect.
    // With a plain starts + 1 it would see 0 each time and never get past 1.
    const start = () => setStarts((before) => before + 1);
    const timer = setTimeout(start, UNTIL_PLAYING_MS);
    // Only 'active' counts; going to the background changes nothing until the return.
    const stopFollowing = onAppStateChange((state) => {
      if (state === 'active') start();
    });
    // Both must end with the screen, or a later return to the app would still set the state of a
    // screen that is gone.
    return () => {
      clearTimeout(timer);
      stopFollowing();
    };
  }, []);
  return starts;
}

/** One button, which asks for access to the device's position. */
export default function OnBoardScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const texts = useTexts();
  // A new count is a new key, so React throws the old animation away and mounts another, which
  // starts from its beginning: 0 at first, 1 after a second, 2 after the first return to the app.
  const starts = useStarts();
  return (
    <View style={styles.screen}>
      <Animation key={starts} isPlaying={starts > 0} source={location} style={styles.animation} />
      <K3VTouchableOpacity
        activeOpacity={0.8}
        style={styles.button}
        onPress={() => dispatch(getUserLocationAction())}
      >
        <K3VText style={styles.label}>{texts.ENABLE_DEVICE_LOCATION}</K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.defaultWhite },
  animation: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 1 },
  button: {
    alignSelf: 'center',
    marginBottom: 40,
    paddingVertical: 12,
    paddingHorizontal: 28,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: colors.borderColor,
    backgroundColor: colors.defaultBlack,
  },
  label: { ...typography('SEMI_BOLD', 20), color: colors.buttonTextColor },
}));
