import { memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { hexToRgba, legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { CardPicture, type CardPictureProps } from './CardPicture';
import { DiscountRibbon, type DiscountRibbonProps } from './DiscountRibbon';
import { StatusOverlay, type StatusOverlayProps } from './StatusOverlay';

interface TakeawayImageProps extends CardPictureProps, DiscountRibbonProps, StatusOverlayProps {
  readonly isNewTakeaway?: boolean;
  /** Shows the pre-order overlay. */
  readonly canPreOrder?: boolean;
  /** The band about a delivery on the same day. */
  readonly displayText?: string;
  readonly position?: number;
  readonly showPosition?: boolean;
  readonly isFromOffer?: boolean;
  readonly offerImgStyle?: StyleProp<ViewStyle>;
}

/** The card's picture with all that lies on it, from bottom to top. */
export const TakeawayImageComponent = memo(function TakeawayImageComponent(
  props: TakeawayImageProps,
) {
  const { screenName, isTakeAwayClosed, displayText, position, isFromOffer } = props;
  const styles = useStyles();
  const texts = useTexts();
  const hasBand = Boolean(displayText) && !isTakeAwayClosed;
  return (
    <View style={[styles.box, isFromOffer && styles.offerBox, props.offerImgStyle]}>
      <CardPicture {...props} />
      {props.isNewTakeaway && (
        <Text
          {...setTestId(screenName, VIEW_ID.NEW_TAKEAWAY_TEXT)}
          style={[styles.new, hasBand && styles.belowBand]}
        >
          {texts.NEW}
        </Text>
      )}
      <DiscountRibbon {...props} />
      {(isTakeAwayClosed || props.canPreOrder) && <StatusOverlay {...props} />}
      {hasBand && <Text style={styles.band}>{displayText}</Text>}
      {props.showPosition && position !== undefined && (
        <View style={styles.badge}>
          <Text style={styles.rank}>{position + 1}</Text>
        </View>
      )}
    </View>
  );
});

const useStyles = makeResponsiveStyles((colors) => {
  const box = (height: number) =>
    ({ height, borderRadius: 16, overflow: 'hidden', backgroundColor: colors.greyDark }) as const;
  return {
    defaultStyle: {
      box: box(160),
      offerBox: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
      new: {
        ...typography('BLACK', 11, 14),
        position: 'absolute',
        top: 12,
        left: 0,
        paddingVertical: 4,
        paddingLeft: 12,
        paddingRight: 10,
        borderTopRightRadius: 12,
        borderBottomRightRadius: 12,
        overflow: 'hidden',
        letterSpacing: 0.6,
        textTransform: 'uppercase',
        color: colors.defaultWhite,
        backgroundColor: legibleOn(colors.defaultWhite, colors.green),
      },
      belowBand: { top: 36 },
      band: {
        ...typography('BOLD', 12, 16),
        position: 'absolute',
        top: 0,
        left: 0,
        right: 0,
        paddingVertical: 6,
        paddingHorizontal: 12,
        textAlign: 'center',
        color: colors.buttonTextColor,
        backgroundColor: hexToRgba(colors.primaryColor, 0.8),
      },
      badge: {
        position: 'absolute',
        right: 10,
        bottom: 10,
        ...circle(50),
        backgroundColor: colors.defaultWhite,
        boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
      },
      rank: { ...typography('HEAVY'), fontSize: 24, color: colors.defaultBlack },
    },
    tabletLandscapeStyle: { box: box(168) },
    webTabletLandscapeStyle: { box: box(140) },
  };
});
