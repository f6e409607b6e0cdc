/*
 * Draws one earlier order as a row: the takeaway's logo, its name and dishes, then the date above
 * a reorder button. It is memoised on five props, names, ids, logo and button text, because the
 * parent makes a new onPress at each draw and comparing that would defeat the memo. So a new
 * onPress, date or summary alone doesn't redraw the card, and it goes on using the ones it was
 * last drawn with.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { Image } from '#/K3VBaseModule/UI/CustomUI/Image/Image';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';

interface PreviousOrderCardProps {
  readonly storeName?: string;
  readonly storeNameId?: string;
  readonly storeLogo?: string;
  /**
   * Formatted by the caller; it is shown as given.
   */
  readonly date?: string;
  readonly dateId?: string;
  /** The dishes. */
  readonly summary?: string;
  readonly summaryId?: string;
  /**
   * Also the first part of the button's spoken label: 'REORDER' and 'Roma' are read as 'REORDER,
   * Roma', which tells equal buttons apart.
   */
  readonly btnText?: string;
  readonly onPress?: () => void;
  readonly screenName?: string;
  /**
   * Becomes the id of the button, and is among the compared props, so a different order in the
   * same slot redraws the card.
   */
  readonly itemId?: string;
  readonly style?: StyleProp<ViewStyle>;
}

/**
 * Shared by the logo and the least height of the right column, so the two keep in step.
 */
const LOGO_SIZE = 60;

function OrderCard({
  storeName = '',
  storeLogo = '',
  summary = '',
  btnText = '',
  itemId = '',
  screenName,
  ...props
}: PreviousOrderCardProps) {
  // Without a usable logo address the image is left out altogether, and the texts, which take the
  // free width, move into its place.
  return (
    <Card bordered elevation="sm" mb="md" style={props.style}>
      <View style={styles.row}>
        {isValidNotEmptyString(storeLogo) && (
          <Image
            source={{ uri: storeLogo }}
            width={LOGO_SIZE}
            height={LOGO_SIZE}
            radius="sm"
            bordered
            resizeMode="contain"
          />
        )}
        <View style={styles.texts}>
          <Heading
            level={3}
            size="subtitle2"
            spacing="xs"
            numberOfLines={2}
            screenName={screenName}
            id={props.storeNameId}
          >
            {storeName}
          </Heading>
          <Typography
            variant="body2"
            color="textGrey"
            numberOfLines={1}
            screenName={screenName}
            id={props.summaryId}
          >
            {summary}
          </Typography>
        </View>
        <View style={styles.side}>
          <Typography
            variant="caption2"
            color="textGrey"
            style={styles.date}
            screenName={screenName}
            id={props.dateId}
          >
            {props.date}
          </Typography>
          <Button
            variant="bordered"
            size="sm"
            screenName={screenName}
            id={itemId}
            // Several of these stand side by side.
            aria-label={`${btnText}, ${storeName}`}
            onPress={props.onPress}
          >
            {btnText}
          </Button>
        </View>
      </View>
    </Card>
  );
}

/** One of the customer's latest orders; it doesn't change but with the order. */
export const PreviousOrderCard = memo(OrderCard, (before, after) =>
  (['storeName', 'storeNameId', 'itemId', 'storeLogo', 'btnText'] as const).every(
    (name) => before[name] === after[name],
  ),
);

/**
 * The side column is at least 60 high, with its content spread apart, so the date sits at the top
 * and the button at the bottom even beside a one-line name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
  side: { minHeight: LOGO_SIZE, alignItems: 'flex-end', justifyContent: 'space-between' },
  date: { textAlign: 'right' },
});
