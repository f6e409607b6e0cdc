/*
 * Draws a full page with an animation, a status text, a percentage and a bar, all derived from a
 * single progress value. It keeps no state of its own: the parent decides when it is visible and
 * how far it is. The status follows the share that has arrived and not the phase the update
 * service reports.
 */
import { View } from 'react-native';
import cooking from '#/K3VBaseModule/Images/Animations/cooking.json';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_NAME, VIEW_ID } from '#/K3VBaseModule/Navigation/SideMenuConstants';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { Animation } from '#/platform/ui/animation';

interface UpdateProgressProps {
  readonly isShown: boolean;
  /** From 0 to 1. */
  readonly progress: number;
}

/**
 * Progress comes in tenths, so 0 to 0.5 reads as downloading, 0.6 and 0.7 as installing, and 0.8
 * to 1 as restarting. The bounds differ on purpose of the operators: 0.5 still belongs to the
 * first text, while 0.8 already belongs to the last.
 */
function useStatusText(progress: number) {
  const { DOWNLOADING, INSTALLING, RESTARTING } = useTexts();
  if (progress <= 0.5) return DOWNLOADING;
  return progress < 0.8 ? INSTALLING : RESTARTING;
}

/** Covers the app while new scripts replace those that run. It can't be closed. */
export function UpdateProgress({ isShown, progress }: UpdateProgressProps) {
  const styles = useStyles();
  const status = useStatusText(progress);
  // One whole number feeds the text, the value for screen readers and the width of the bar, so the
  // three agree: 0.6 gives 60, "60 %" and a bar filled to 60%.
  const percent = Math.round(progress * 100);
  const screenName = SCREEN_NAME.CODE_PUSH_SYNC_SCREEN;
  return (
    <K3VModalWrapper visible={isShown} animationType="fade" style={styles.frame}>
      <View style={styles.page}>
        <Animation source={cooking} style={styles.animation} />
        <View style={styles.line}>
          <View style={styles.texts}>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.DOWNLOADING_STATUS_TEXT}
              style={styles.text}
              aria-live="polite"
            >
              {status}
            </K3VText>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.DOWNLOADING_PERCENTAGE_TEXT}
              style={styles.text}
            >
              {percent} %
            </K3VText>
          </View>
          <View
            role="progressbar"
            aria-label={status}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={percent}
            style={styles.track}
          >
            <View style={[styles.filled, { width: `${percent}%` }]} />
          </View>
        </View>
      </View>
    </K3VModalWrapper>
  );
}

/**
 * Digits of equal width keep the percentage from shifting as it counts up. The track hides its
 * overflow, so that the square end of the filled part is cut to the rounded corners.
 */
const useStyles = makeStyles((colors) => ({
  frame: { margin: 0 },
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.white },
  animation: { width: 200, height: 200, alignSelf: 'center' },
  line: { width: '100%', maxWidth: 540, alignSelf: 'center', paddingHorizontal: 30 },
  texts: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { ...typography('SEMI_BOLD'), fontSize: 15, fontVariant: ['tabular-nums'] },
  track: {
    height: 6,
    marginTop: 10,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: colors.redLight,
  },
  filled: { height: '100%', backgroundColor: colors.primaryColor },
}));
