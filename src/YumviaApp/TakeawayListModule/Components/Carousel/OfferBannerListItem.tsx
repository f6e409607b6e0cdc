/*
 * Draws one tile with a title and, when pressed, hands its lower and upper offer values back to
 * the parent. It keeps no state, and what the values lead to is up to `onPress`. `memo` spares a
 * redraw only while the parent passes the same `onPress` function.
 */
import { memo } from 'react';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { VIEW_ID } from '../../TakeawayListViewIds';

interface OfferBannerListItemProps {
  readonly screenName: string;
  readonly itemId: number;
  readonly itemTitle: string;
  readonly offerValue: number;
  readonly offerMaxValue: number;
  /**
   * Without a handler the tile is still drawn and a press does nothing.
   */
  readonly onPress?: (offerValue: number, offerMaxValue: number) => void;
}

/** The tile of one range of discounts. */
export const OfferBannerListItem = memo(function OfferBannerListItem({
  screenName,
  itemId,
  itemTitle,
  offerValue,
  offerMaxValue,
  onPress,
}: OfferBannerListItemProps) {
  const styles = useStyles();
  // Parity of the id, not of the place in the row, picks the colours: id 3 gives 3 % 2 = 1 and the
  // black tile, id 4 gives 0 and the red one.
  const isOdd = itemId % 2 === 1;
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.OFFER_BANNER_VIEW}
      activeOpacity={0.85}
      style={[styles.tile, isOdd && styles.oddTile]}
      onPress={() => onPress?.(offerValue, offerMaxValue)}
    >
      <K3VText
        screenName={screenName}
        id={VIEW_ID.OFFER_BANNER_TEXT}
        style={[styles.text, isOdd && styles.oddText]}
      >
        {itemTitle}
      </K3VText>
    </K3VTouchableOpacity>
  );
});

/**
 * The odd styles stand later in the style arrays and so replace the base colours. Background and
 * text change together to keep the title readable.
 */
const useStyles = makeStyles((colors) => ({
  tile: {
    width: 148,
    minHeight: 84,
    justifyContent: 'flex-end',
    padding: 14,
    borderRadius: 16,
    backgroundColor: colors.red,
  },
  oddTile: { backgroundColor: colors.black },
  text: { ...typography('BLACK', 18, 22), color: colors.defaultWhite },
  oddText: { color: colors.white },
}));
