/*
 * Lists the items of an order, each with a thumb down and a thumb up, under a header that folds
 * them away. The ratings live in the review that is passed in: a press goes from Thumb through the
 * row's onRate to setItemRating with the row's cart_id, and the new value returns in items. Only
 * the folding is state of this card.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { arrowsChoose } from '#/platform/ui/roleKeys';
import { VIEW_ID } from '../../ReviewViewIds';
import { DISLIKED, type ItemRow, LIKED } from './itemRatings';
import { ReviewCard, SCREEN } from './ReviewCard';
import type { OrderReview } from './useOrderReview';

interface ThumbProps {
  readonly label: string;
  readonly id: string;
  readonly icon: IconName;
  readonly chosenIcon: IconName;
  readonly chosenColor: string;
  /**
   * Decides the icon, its colour and the checked state together, so what is seen and what is read
   * out agree.
   */
  readonly isChosen: boolean;
  readonly disabled: boolean;
  readonly onPress: () => void;
}

/**
 * The rest holds id, disabled and onPress. It is spread last, so a prop added to ThumbProps and
 * not picked out here would reach the touchable and win over the ones set above it.
 */
function Thumb({ label, icon, chosenIcon, chosenColor, isChosen, ...touchable }: ThumbProps) {
  const styles = useStyles();
  const { textGrey } = useColors();
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      role="radio"
      {...arrowsChoose}
      aria-label={label}
      aria-checked={isChosen}
      hitSlop={slopAround(BUTTON)}
      style={styles.thumb}
      {...touchable}
    >
      <K3VIcon
        icon={isChosen ? chosenIcon : icon}
        size={20}
        color={isChosen ? chosenColor : textGrey}
      />
    </K3VTouchableOpacity>
  );
}

interface RowProps {
  readonly row: ItemRow;
  readonly disabled: boolean;
  /**
   * Gets the value of the pressed thumb, DISLIKED or LIKED.
   */
  readonly onRate: (rating: number) => void;
}

function Row({ row: { name, rating }, disabled, onRate }: RowProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  // Gives the props that hang on the thumb's value. A row rated LIKED gets false for the first
  // thumb and true for the second; a rating that is neither leaves both grey. Pressing the chosen
  // thumb sends the same value again, so nothing here takes a rating back.
  const thumb = (value: number) => ({
    isChosen: rating === value,
    disabled,
    onPress: () => onRate(value),
  });
  // The group bears the dish's name, since the thumbs are labelled only like and dislike and would
  // sound the same in every row.
  return (
    <View role="radiogroup" aria-label={name} style={styles.row}>
      <K3VText numberOfLines={1} style={styles.name}>
        {name}
      </K3VText>
      <Thumb
        label={texts.DISLIKE}
        id={`${VIEW_ID.ITEM_REVEIW_ITEM}_${name}_${VIEW_ID.DISLIKED}`}
        icon={FONT_ICON.DISLIKE}
        chosenIcon={FONT_ICON.DISLIKE_FILL}
        chosenColor={colors.borderRed}
        {...thumb(DISLIKED)}
      />
      <Thumb
        label={texts.LIKE}
        id={`${VIEW_ID.ITEM_REVEIW_ITEM}_${name}_${VIEW_ID.LIKED}`}
        icon={FONT_ICON.LIKE}
        chosenIcon={FONT_ICON.LIKE_FILL}
        chosenColor={colors.greenPostive}
        {...thumb(LIKED)}
      />
    </View>
  );
}

interface ItemReviewCardProps {
  /**
   * Asks for just the members it uses, so a change elsewhere in the review doesn't touch this
   * card.
   */
  readonly review: Pick<OrderReview, 'items' | 'isReadOnly' | 'setItemRating'>;
}

/** A like or a dislike for each dish. */
export function ItemReviewCard({ review }: ItemReviewCardProps) {
  const styles = useStyles();
  const texts = useTexts();
  // Starts open. Folding unmounts the rows, yet no rating is lost, as none is kept in them. A
  // read-only review locks the thumbs but can still be folded.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <ReviewCard style={styles.card}>
      <K3VTouchableOpacity
        aria-expanded={isOpen}
        style={styles.header}
        onPress={() => setIsOpen(!isOpen)}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.ITEM_REVEIW_TITLE} style={styles.title}>
          {texts.RATE_YOUR_ORDERED_ITEMS}
        </K3VText>
        <K3VIcon icon={isOpen ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN} size={25} />
      </K3VTouchableOpacity>
      {isOpen &&
        review.items.map((row) => (
          <Row
            key={row.cart_id}
            row={row}
            disabled={review.isReadOnly}
            onRate={(rating) => review.setItemRating(row.cart_id, rating)}
          />
        ))}
    </ReviewCard>
  );
}

/**
 * Shared by the drawn circle and the slop around it, so the area that takes a press follows when
 * the size changes.
 */
const BUTTON = 38;

/**
 * The name's flex takes up the free width, which lines the thumbs up at the end of each row
 * whatever the length of the name.
 */
const useStyles = makeStyles((colors) => ({
  card: { gap: 12 },
  header: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...typography('BOLD', 16), flex: 1, color: colors.textMain },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...typography('REGULAR', 14), flex: 1, color: colors.textMain },
  thumb: {
    ...circle(BUTTON),
    backgroundColor: colors.smoothDark,
  },
}));
