/*
 * Draws a red strip with a delete button at its right end, to lie beneath a row. The strip is
 * hidden from screen readers and its button is taken out of the focus order; both are needed, or
 * the keyboard could land on a button that is never announced.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { DELETE_WIDTH, ROW_RADIUS, SCREEN_NAME, VIEW_ID } from '../NotificationConstants';

const SCREEN = SCREEN_NAME.NOTIFICATION_LIST;

/** What a swipe uncovers. Keyboard and screen reader take the row's own button instead. */
export function HiddenDelete({ onPress }: { readonly onPress: () => void }) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View aria-hidden style={styles.strip}>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.NOTIFICATIONS_LIST_ITEM}
        focusable={false}
        onPress={onPress}
        style={styles.button}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.CLEAR_ALL_ITEM_BUTTON} style={styles.title}>
          {texts.APP_DELETE}
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

/**
 * The general margin of 1 is overridden on the left by 60, so red starts well inside the row. The
 * button fills the strip's height and is DELETE_WIDTH wide.
 */
const useStyles = makeStyles((colors) => ({
  // Smaller than the row, so that no red shines around its corners.
  strip: {
    flex: 1,
    alignItems: 'flex-end',
    margin: 1,
    marginLeft: 60,
    borderRadius: ROW_RADIUS,
    backgroundColor: colors.red,
  },
  button: { flex: 1, width: DELETE_WIDTH, alignItems: 'center', justifyContent: 'center' },
  title: { ...typography('BOLD', 14), color: colors.defaultWhite },
}));
