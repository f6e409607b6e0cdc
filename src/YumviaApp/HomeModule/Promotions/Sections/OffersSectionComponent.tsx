/*
 * Draws one offer as two panels: the picture, then the offer's content with an optional order
 * button and the small print. One ink colour is worked out from the configured background of the
 * second panel and handed to both the content and the small print, so that they stay readable on
 * it. A press on the button goes back to the page through handleButtonPress, with the description
 * as its argument.
 */
import type { ColorValue } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VButton, K3VText, K3VView } from '#/K3VBaseModule/UI/CustomUI';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { isLightColor, legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { VIEW_ID } from '../PromotionConstants';
import type { OfferSettings, SectionHost } from '../PromotionModels';
import { usePromotionsDealsStyle } from '../promotionsDealsStyle';
import { OfferContent } from './OfferContent';

const FILL = { width: '100%', height: '100%' } as const;

export type OfferProps = Partial<OfferSettings & SectionHost>;

/** A configured background is the same in both themes. */
function inkOn(background: ColorValue | undefined, colors: Palette) {
  // Without a configured background the panel keeps the theme's grey, so the ink has to follow the
  // theme as well. A colour that is an object instead of a string can't be measured here and ends
  // the same way.
  if (typeof background !== 'string') return colors.textMain;
  return isLightColor(background) ? colors.defaultBlack : colors.defaultWhite;
}

/** A picture, and beside it what is offered. */
export function OffersSectionComponent(props: OfferProps) {
  const { screenName, type, imageUrl, description, isLandscapeTabletWebDevice: isWide } = props;
  const styles = usePromotionsDealsStyle();
  const colors = useColors();
  const texts = useTexts();
  const ink = inkOn(props.customrightWrapperStyle?.backgroundColor, colors);
  // A configured colour wins; otherwise the button is red in the wide layout and black elsewhere.
  // The title's colour is derived from this same value, so the two can't drift apart.
  const buttonColor = props.customeButtonBackground ?? (isWide ? colors.red : colors.black);

  // Configured styles stand last in each style array, so a colour in customDescriptionTextStyle
  // beats the ink. Without an imageUrl the first panel is still drawn, empty, and keeps its size.
  return (
    <K3VView style={styles.offer}>
      <K3VView style={styles.panel}>
        {imageUrl ? (
          <K3VImage
            screenName={screenName}
            id={`${VIEW_ID.PROMOTION_IMAGE_LEFT}_${type}`}
            source={imageUrl}
            resizeMode="cover"
            style={FILL}
          />
        ) : null}
      </K3VView>
      <K3VView style={[styles.panel, styles.details, props.customrightWrapperStyle]}>
        <OfferContent {...props} ink={ink} />
        {props.showOrderNowButton && (
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.ORDER_NOW_BUTTON}
            title={texts.ORDER_NOW}
            color={buttonColor}
            style={[styles.orderNow, props.customButtonStyle]}
            buttonTextStyle={{ color: legibleOn(buttonColor, colors.defaultWhite) }}
            onPress={() => props.handleButtonPress?.(description)}
          />
        )}
        {description ? (
          <K3VText
            screenName={screenName}
            id={`${VIEW_ID.OFFER_DESCRIPTION}_${type}`}
            style={[styles.smallPrint, { color: ink }, props.customDescriptionTextStyle]}
          >
            {description}
          </K3VText>
        ) : null}
      </K3VView>
    </K3VView>
  );
}
