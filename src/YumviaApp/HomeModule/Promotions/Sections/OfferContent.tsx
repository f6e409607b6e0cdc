/*
 * Draws the text side of an offer in one of two forms. A coupon with a code becomes a pressable
 * block that copies the code and then reports it; any other offer shows its headline, and a
 * download may add a QR picture. The headline is built once for both forms. When the copy control
 * is shown inside the block, both run the same copying function, and the control alone is
 * announced to screen readers.
 */
import { View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VIcon, K3VText, K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { copyToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';
import { PROMOTION_CONTANTS, VIEW_ID } from '../PromotionConstants';
import { usePromotionsDealsStyle } from '../promotionsDealsStyle';
import type { OfferProps } from './OffersSectionComponent';

/**
 * The caller picks this colour; a custom text style can still replace it, as it comes later in the
 * style lists.
 */
interface OfferContentProps extends OfferProps {
  /** The colour of a text that has none of its own. */
  readonly ink: string;
}

/**
 * Gets the offer's props whole and adds only the press, so the copying itself stays with
 * OfferContent. The icon is there in any case, while the words beside it depend on showCopyText;
 * the label names the control even when the icon stands alone.
 */
function CopyControl(props: OfferProps & { readonly onPress: () => void }) {
  const { screenName, type, isLandscapeTabletWebDevice: isWide } = props;
  const styles = usePromotionsDealsStyle();
  const { COPY_CODE } = useTexts();
  // The hit slop widens the touch area by 10 on each side, which helps with an icon of 16 in the
  // narrow layout.
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.COPY_CODE}
      aria-label={COPY_CODE}
      hitSlop={10}
      style={[styles.copy, props.customCopyWrapperStyle]}
      onPress={props.onPress}
    >
      {props.showCopyText && (
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.COPY_CODE_TEXT}_${type}`}
          style={[styles.copyText, props.customCopyStyle]}
        >
          {COPY_CODE}
        </K3VText>
      )}
      <K3VIcon
        screenName={screenName}
        id={`${VIEW_ID.COPY_CODE_ICON}_${type}`}
        icon={FONT_ICON.CLONE}
        size={isWide ? 26 : 16}
        color="#FFFFFF"
        style={props.customCopyStyle}
      />
    </K3VTouchableOpacity>
  );
}

/** The words of an offer, with its coupon code or the QR code of a download. */
export function OfferContent(props: OfferContentProps) {
  const { screenName, type, offerText, code, descriptionImageURL, ink } = props;
  const styles = usePromotionsDealsStyle();
  const texts = useTexts();
  // A coupon without a code has nothing to copy, so it is drawn like the other offers, with its
  // headline alone.
  const isCoupon = type === PROMOTION_CONTANTS.COUPON && Boolean(code);

  // Reporting waits for the copying: if that fails with an error, no event is sent.
  async function copyCodeClicked() {
    await copyToClipboard(code, texts.CODE_COPIED);
    trackEvent(SEGMENT_EVENTS.USECODE_PROMOTION, { coupon_code: code });
  }

  // Without an offer text this is null, which keeps an empty heading away from screen readers.
  const headline = offerText ? (
    <K3VText
      screenName={screenName}
      id={`${VIEW_ID.OFFER_TEXT}_${type}`}
      role="heading"
      aria-level={2}
      style={[styles.offerText, { color: ink }, props.customOfferTextStyle]}
    >
      {offerText}
    </K3VText>
  ) : null;

  // The QR picture needs both the download type and an address; a picture address on another type
  // of offer is ignored here. The picture fills its frame, and "contain" keeps the whole code
  // visible.
  if (!isCoupon)
    return (
      <View style={styles.offerContent}>
        {headline}
        {type === PROMOTION_CONTANTS.DOWNLOAD && descriptionImageURL ? (
          <View style={styles.qrCode}>
            <K3VImage
              screenName={screenName}
              id={`${VIEW_ID.PROMOTION_IMAGE_RIGHT}_${type}`}
              source={descriptionImageURL}
              resizeMode="contain"
              style={{ width: '100%', height: '100%' }}
            />
          </View>
        ) : null}
      </View>
    );

  // Keys and screen readers take the control inside, where there is one.
  const isOnlyForPointers = props.showCopy && ({ role: 'none', tabIndex: -1 } as const);
  // With showCopy the block loses its label, its role and its place in the tab order, so that the
  // same action isn't offered twice. Without it, isOnlyForPointers is falsy and spreads nothing,
  // and the block itself is announced as the copy button.
  return (
    <K3VTouchableOpacity
      aria-label={props.showCopy ? undefined : texts.COPY_CODE}
      accessible={!props.showCopy}
      {...isOnlyForPointers}
      style={styles.offerContent}
      onPress={copyCodeClicked}
    >
      {headline}
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.USE_CODE}_${type}`}
        style={[styles.useCode, { color: ink }, props.customCodeTextStyle]}
      >
        {texts.USE_CODE}
      </K3VText>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.PROMOTION_CODE}_${type}`}
        style={[styles.code, { color: ink }]}
      >
        {code}
      </K3VText>
      {props.showCopy && <CopyControl {...props} onPress={copyCodeClicked} />}
    </K3VTouchableOpacity>
  );
}
