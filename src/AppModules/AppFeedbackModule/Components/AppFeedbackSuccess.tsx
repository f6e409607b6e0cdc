/*
 * Shows the thanks that take the form's place in the panel: a tick above a short message, both in
 * the same green. It has no state and no button; closing is left to the panel around it.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { APP_FEEDBACK_CONFIG, APP_FEEDBACK_CONSTANTS as ID } from '../AppFeedbackConstants';

export function AppFeedbackSuccess() {
  const styles = useStyles();
  const colors = useColors();
  const { FEEDBACK_SUCCESS_MESSAGE } = useTexts();
  // The status role makes this a polite live region, so a screen reader can read the thanks
  // without the focus moving here.
  return (
    <View role="status" style={styles.thanks}>
      <K3VIcon
        screenName={ID.SCREEN_NAME}
        id={ID.TICK_ICON}
        icon={FONT_ICON.TICK}
        size={APP_FEEDBACK_CONFIG.TICK_ICON_SIZE}
        color={colors.ratingGreen}
      />
      <K3VText screenName={ID.SCREEN_NAME} id={ID.SUCCESS_TEXT_VIEW} style={styles.text}>
        {FEEDBACK_SUCCESS_MESSAGE}
      </K3VText>
    </View>
  );
}

/**
 * Fills the height that the header leaves, which puts the tick and message in its middle.
 */
const useStyles = makeStyles((colors) => ({
  thanks: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  text: { ...typography('MEDIUM', 16), color: colors.ratingGreen, textAlign: 'center' },
}));
