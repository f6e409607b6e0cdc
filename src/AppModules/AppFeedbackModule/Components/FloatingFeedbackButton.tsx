/*
 * Draws the button that opens the feedback panel: a labelled tab on the right edge of wide
 * windows, a round star on narrow ones. useLift reads from the store what else is open and returns
 * how far to raise the button, which is added to the bottom of the look in use.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { fixedToWindow } from '#/K3VBaseModule/UI/Theme/fixedToWindow';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { APP_FEEDBACK_CONFIG, APP_FEEDBACK_CONSTANTS as ID } from '../AppFeedbackConstants';

/** Bars at the bottom of the window would lie over it. */
function useLift(isWide: boolean) {
  const isMapOpen = useAppSelector(({ addressState }) => addressState.isMapOpen);
  // Reduced to a boolean, so that changes of quantity or price within a filled basket don't render
  // the button again.
  const hasBasket = useAppSelector(({ basketState }) =>
    Boolean(basketState.localCartItemQuantityAndPrice),
  );
  const asksAge = useAppSelector(({ basketState }) => basketState.isLegalAgeModalOpen);
  // An open map lifts the button at any width; the basket and the age question do so only on
  // narrow screens.
  if (!isMapOpen && (isWide || !(hasBasket || asksAge))) return 0;
  // The lifts aren't added up: the age question's 70 replaces the 30. A round button goes from 170
  // to 200 over a basket and to 240 over the question.
  return asksAge ? 70 : 30;
}

export function FloatingFeedbackButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const colors = useColors();
  const { WRITE_YOUR_FEEDBACK } = useTexts();
  const isWide = useIsWide();
  const lift = useLift(isWide);
  // Both looks need a numeric bottom, as the lift is added to it.
  const look = isWide ? styles.tab : styles.circle;
  return (
    <K3VTouchableOpacity
      screenName={ID.SCREEN_NAME}
      id={ID.FEEDBACK_BUTTON}
      aria-label={WRITE_YOUR_FEEDBACK}
      onPress={onPress}
      style={[styles.button, look, { bottom: look.bottom + lift }]}
    >
      <K3VIcon
        screenName={ID.SCREEN_NAME}
        id={ID.FEEDBACK_STAR_ICON}
        icon={FONT_ICON.STAR_FILL}
        size={APP_FEEDBACK_CONFIG.STAR_ICON_SIZE}
        color={colors.white}
        style={isWide && styles.tilted}
      />
      {isWide && (
        <K3VText screenName={ID.SCREEN_NAME} id={ID.WRITE_YOUR_FEEDBACK_TEXT} style={styles.text}>
          {WRITE_YOUR_FEEDBACK}
        </K3VText>
      )}
    </K3VTouchableOpacity>
  );
}

/**
 * Turned about its lower right corner, the tab hangs down from 300 above the bottom, reads upwards
 * and takes 40 of the width, with its rounded corners towards the page. The star's 18 degrees make
 * -72 with the tab's -90, a fifth of a turn, so a five-pointed star looks upright.
 */
const useStyles = makeStyles((colors) => ({
  button: {
    ...fixedToWindow,
    zIndex: 10001,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: colors.black,
  },
  circle: { ...circle(44), right: 10, bottom: 170 },
  tab: {
    right: 0,
    bottom: 300,
    height: 40,
    paddingHorizontal: 16,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    transformOrigin: 'right bottom',
    transform: [{ rotate: '-90deg' }],
  },
  tilted: { transform: [{ rotate: '18deg' }] },
  text: { ...typography('MEDIUM', 14), color: colors.white },
}));
