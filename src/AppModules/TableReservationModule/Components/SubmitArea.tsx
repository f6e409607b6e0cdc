/*
 * Ends the booking form with the submit button and, on the web, a reCAPTCHA box. The tick object
 * carries the box's ref, its error flag and the callback for its answer, so the answer goes
 * straight to the owner and isn't kept here. The button gets its loading state from the store and
 * its disabled state from the owner. Wide windows place the two side by side, others one below the
 * other.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VFlatButton } from '#/K3VBaseModule/UI/CustomUI/K3VFlatButton/K3VFlatButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { ReCaptchaTick } from '#/platform/services/reCaptchaTick';
import type { Tick } from '../Screens/useBookingSubmit';
import { ReCAPTCHA_KEY, SCREEN_NAME, VIEW_ID } from '../TableReservationConstants';

/** The box to tick; when its provider can't be reached, it can be asked for again. */
function TickBox({ tick }: { readonly tick: Tick }) {
  const styles = useStyles();
  const texts = useTexts();
  const isDark = useIsDark();
  // While this is true the box is unmounted and a notice stands in its place. Setting it back to
  // false mounts a new box, and that is what makes the second attempt.
  const [isMissing, setIsMissing] = useState(false);
  return (
    <View>
      {isMissing ? (
        <View role="alert" style={styles.missing}>
          <K3VText style={styles.error}>{texts.GENERIC_ERROR_MSG}</K3VText>
          <K3VFlatButton title={texts.TRY_AGAIN} onPress={() => setIsMissing(false)} />
        </View>
      ) : (
        <>
          {/* Level with the button beside it: below the box a low window would hide it. */}
          {tick.hasError && <K3VText style={styles.error}>{texts.RECAPTCHA_ERROR_MESSAGE}</K3VText>}
          <ReCaptchaTick
            ref={tick.box}
            siteKey={ReCAPTCHA_KEY}
            theme={isDark ? 'dark' : 'light'}
            onChange={tick.take}
            onMissing={() => setIsMissing(true)}
          />
        </>
      )}
    </View>
  );
}

interface SubmitAreaProps {
  readonly tick: Tick;
  /**
   * False only disables the button. The form's own onSubmit doesn't pass through here, so the
   * screen has to check the same value there.
   */
  readonly isBookingOn: boolean;
  readonly onPress: () => void;
}

/** The end of the booking form. */
export function SubmitArea({ tick, isBookingOn, onPress }: SubmitAreaProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const isSending = useAppSelector((state) => state.tableReservationState.bookingLoader);
  return (
    <View style={[styles.area, isWide && styles.wideArea]}>
      {isWeb() && <TickBox tick={tick} />}
      <K3VButton
        uppercase
        screenName={SCREEN_NAME.TABLE_RESERVATION}
        id={VIEW_ID.SUBMIT_BUTTON}
        title={texts.SUBMIT_BOOKING}
        loading={isSending}
        disabled={!isBookingOn}
        style={isWide && styles.wideButton}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * In a wide area flex-start keeps the button at the top of the row when the error line makes the
 * box beside it taller. Without a box, the lone button stands at the start of the row.
 */
const useStyles = makeStyles((colors) => ({
  area: { gap: 16, marginTop: 8 },
  wideArea: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  wideButton: { width: 240 },
  missing: { minHeight: 78, maxWidth: 304, justifyContent: 'center' },
  error: { ...typography('REGULAR', 12), marginBottom: 4, color: colors.borderRed },
}));
