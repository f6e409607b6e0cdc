/*
 * Centres an animation above a single text that the caller words, so one view can serve several
 * stages of the same wait. It keeps no state and starts no request itself.
 */
import { View } from 'react-native';
import { WAITING_ANIMATION } from '#/AppModules/SupportModule/Images/waitingAnimation';
import { VIEW_ID } from '#/AppModules/SupportModule/SupportConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { Animation } from '#/platform/ui/animation';

/** Shows while the takeaway of a late order is asked for a new time. */
export function WaitingForTime({ text }: { readonly text: string }) {
  const styles = useStyles();
  const { WHERE_IS_MY_ORDER } = useTexts();
  // The polite live region lets a screen reader read out a new text once it has finished speaking,
  // so somebody who can't see the animation still hears that the wait has moved on.
  return (
    <View style={styles.view}>
      <Animation source={WAITING_ANIMATION} style={styles.animation} />
      <K3VText
        screenName={WHERE_IS_MY_ORDER}
        id={VIEW_ID.PLEASE_WAIT_WHILE_TXT}
        aria-live="polite"
        style={styles.text}
      >
        {text}
      </K3VText>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  animation: { width: 80, height: 80, backgroundColor: colors.white },
  text: { ...typography('MEDIUM', 16, 24), textAlign: 'center' },
}));
