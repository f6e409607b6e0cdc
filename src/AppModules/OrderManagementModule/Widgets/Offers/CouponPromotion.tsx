/*
 * Shows a coupon card built from one localized label, in which stars set the codes apart from the
 * running text. CouponPromotion renders nothing unless the app, the country and the label all
 * allow it. Otherwise it splits the label at the stars and draws the pieces in order, codes as
 * CouponCode chips and the rest as plain text. A press on the card tracks an event and copies the
 * last code.
 */
import { View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { hexToRgba } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { copyToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';

const screenName = SCREEN_NAME.ORDER_STATUS_SCREEN;

/** The label's codes stand between stars. */
const isCode = (_segment: string, at: number) => at % 2 === 1;

/**
 * Draws one code with a copy icon. It has no press handler of its own, as copying belongs to the
 * card around it.
 */
function CouponCode({ code }: { readonly code: string }) {
  const styles = useStyles();
  const { orange } = useColors();
  return (
    <View style={styles.chip}>
      <K3VText screenName={screenName} id={VIEW_ID.COUPON_CODE} style={styles.code}>
        {code}
      </K3VText>
      <K3VIcon icon={FONT_ICON.CLONE} size={16} color={orange} />
    </View>
  );
}

/** A coupon for the next order; a press copies its code. */
export function CouponPromotion() {
  const styles = useStyles();
  const { orange } = useColors();
  const texts = useTexts();
  const countryId = useAppSelector(selectCountryId);
  const label = texts.COUPON_PROMOTION_LABEL;
  // Stands below the hooks, so that they run in the same order whether or not the card is shown.
  if (!isYumviaApp() || !isUKApp(countryId) || !label) return null;
  // 'Take *SAVE* today' gives 'Take ', 'SAVE' and ' today', with the code at index 1. A label that
  // begins with a star yields an empty first piece, so codes still fall on odd indexes.
  const segments = label.split('*');
  // Of several codes the last one is copied. A label without stars is a single piece at index 0,
  // which leaves this undefined.
  const couponLabel = segments.findLast(isCode);
  function copy() {
    // Without a code, or with an empty one between two stars, a press neither tracks nor copies.
    if (!couponLabel) return;
    trackEvent(SEGMENT_EVENTS.COUPON_PROMOTION_LABEL, { couponLabel });
    // The copy is not waited for, and the event has been tracked before it starts.
    void copyToClipboard(couponLabel);
  }
  return (
    <K3VTouchableOpacity style={styles.card} onPress={copy}>
      <View style={styles.header}>
        <K3VIcon icon={FONT_ICON.SPARKLE} size={24} color={orange} />
        <K3VText screenName={screenName} id={VIEW_ID.ON_YOUR_NEXT_ORDER} style={styles.title}>
          {texts.ON_YOUR_NEXT_ORDER}
        </K3VText>
      </View>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.COMPLETE_COUPON_DESCRIPTION}
        style={styles.description}
      >
        {segments.map((segment, at) =>
          isCode(segment, at) ? (
            <CouponCode key={at} code={segment} />
          ) : (
            <K3VText key={at} screenName={screenName} id={VIEW_ID.COUPON_DESCRIPTION}>
              {segment}
            </K3VText>
          ),
        )}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * Border, chip and fill share the theme's orange; the fill takes it at an opacity of 0.05.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    marginHorizontal: 16,
    marginVertical: 10,
    padding: 12,
    gap: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.orange,
    backgroundColor: hexToRgba(colors.orange, 0.05),
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...typography('BOLD', 16, 22), flexShrink: 1, color: colors.textMain },
  description: { ...typography('REGULAR', 14, 30), color: colors.textMain },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
    borderColor: colors.orange,
  },
  code: { ...typography('BOLD', 13, 20), letterSpacing: 2, color: colors.textMain },
}));
