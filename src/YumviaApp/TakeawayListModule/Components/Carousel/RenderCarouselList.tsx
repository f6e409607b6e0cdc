/*
 * Draws a section heading above a horizontal row of takeaway cards and ties the two together
 * through `useCarousel`. The hook gets its measurements and scroll events from the `FlatList` and
 * returns the card width, the step function and the two end flags; the heading's arrows call the
 * step and show the flags. Each card gets the order type from the store, and the section's key as
 * its carousel name. A press on a card goes through the card to the parent's `handlePersistLogic`.
 */
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { FILTER_TAKEAWAY_CONSTANTS } from '../../TakeawayListConstants';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { TakeawayList, type TakeawayListProps } from '../Card/TakeawayList';
import { RenderSectionTitle, type SectionTitleProps } from './RenderSectionTitle';
import { useCarousel } from './useCarousel';

/**
 * These pass through to every card unchanged. Picking them from the card's own props keeps the two
 * types in step.
 */
type ForCards = Pick<
  TakeawayListProps,
  'handlePersistLogic' | 'handleLocation' | 'customBannerStyle' | 'customCardStyle' | 'showPosition'
>;
/**
 * These pass through to the heading, with one difference: a `showRightButton` left out counts as
 * true here, whereas the heading by itself takes it as false.
 */
type ForTitle = Pick<
  SectionTitleProps,
  | 'title'
  | 'titleValue'
  | 'handleButtonClick'
  | 'showRightButton'
  | 'showCustomActionButton'
  | 'showNavArrows'
  | 'textStyle'
  | 'iconSize'
>;

/**
 * The search text reaches the cards only as a flag, so typing on from "p" to "pi" changes nothing
 * for them.
 */
interface CarouselListProps extends ForCards, ForTitle {
  readonly screenName: string;
  readonly dataList: readonly TakeawayListItem[] | Missing;
  /** Cards in view; with 1, a part of the next one shows too. */
  readonly numColumns?: number;
  /** The screen's search text. */
  readonly textInputValue?: string;
  /** Without it the cards stand closer, and a line precedes every section but the first. */
  readonly top10CardPadding?: boolean;
  /** Among the screen's sections. */
  readonly index?: number;
  readonly customContainerStyle?: StyleProp<ViewStyle>;
  readonly customScrollContainer?: StyleProp<ViewStyle>;
}

/** A titled row of takeaway cards. It keeps 16 points free at its sides. */
export function RenderCarouselList(props: CarouselListProps) {
  // The defaults suit a lone section: index 0 never gets the dividing line. The list first renders
  // `numColumns` + 1 cards, so with 1 column there are 2 and the visible part of the next card is
  // not blank.
  const { screenName, titleValue, numColumns = 1, top10CardPadding = true, index = 0 } = props;
  const styles = useStyles();
  const orderType = useAppSelector((state) => state.addressState.selectedTAOrderType);
  // The hook and the `FlatList` must get this same list, or the arrows could step through a
  // different number of cards than the row holds.
  const takeaways = safeArray(props.dataList);
  // The ref, `onLayout` and `onScroll` belong on one and the same `FlatList`; the width must be
  // the one that the slots are drawn with.
  const { list, cardWidth, isAtStart, isAtEnd, step, onLayout, onScroll } = useCarousel(
    takeaways,
    numColumns,
  );
  const isWide = numColumns > 1;
  // The slot is exactly `cardWidth` wide with its padding inside, because `getItemLayout` computes
  // offsets from that width alone: at 200 points, card 3 begins at 600. A margin on the slot would
  // shift the real cards away from those offsets.
  const slot = [styles.slot, isWide && top10CardPadding && styles.roomySlot, { width: cardWidth }];

  return (
    <View
      {...setTestId(screenName, VIEW_ID.BRANDED_TA_LIST_SECTION)}
      style={[
        styles.section,
        !top10CardPadding && index > 0 && styles.divided,
        props.customContainerStyle,
      ]}
    >
      <RenderSectionTitle
        screenName={screenName}
        title={props.title}
        titleValue={titleValue}
        textStyle={props.textStyle}
        iconSize={props.iconSize}
        showRightButton={props.showRightButton ?? true}
        showCustomActionButton={props.showCustomActionButton}
        handleButtonClick={props.handleButtonClick}
        showNavArrows={props.showNavArrows}
        handlearrowClick={step}
        isLeftArrowDisabled={isAtStart}
        isRightArrowDisabled={isAtEnd}
      />
      <FlatList
        ref={list}
        horizontal
        data={takeaways}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={(_, place) => ({
          index: place,
          length: cardWidth,
          offset: place * cardWidth,
        })}
        initialNumToRender={numColumns + 1}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={onLayout}
        style={[isWide && styles.wideRow, props.customScrollContainer]}
        contentContainerStyle={!isWide && styles.narrowRow}
        renderItem={({ item, index: position }) => (
          <View style={slot}>
            <TakeawayList
              item={item}
              screenName={screenName}
              viewType={FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST}
              filterByType={orderType}
              isSearched={Boolean(props.textInputValue)}
              position={position}
              showPosition={props.showPosition}
              isCarousel
              selectedCarouselName={titleValue}
              handlePersistLogic={props.handlePersistLogic}
              handleLocation={props.handleLocation}
              customBannerStyle={props.customBannerStyle}
              customCardStyle={props.customCardStyle}
            />
          </View>
        )}
      />
    </View>
  );
}

/**
 * Neighbouring cards are two slot paddings apart, 12 points or 16 in a roomy slot. The room at the
 * sides is shared between row and slot: 10 + 6 = 16 in a narrow row, 8 + 8 = 16 in a wide one with
 * roomy slots. Change one part and the other has to follow to keep cards and heading aligned.
 */
const useStyles = makeStyles((colors) => ({
  section: { width: '100%', paddingBottom: 16 },
  divided: { paddingTop: 8, borderTopWidth: 1, borderColor: colors.imageBorder },
  wideRow: { marginHorizontal: 8 },
  narrowRow: { paddingHorizontal: 10 },
  slot: { paddingHorizontal: 6 },
  roomySlot: { paddingHorizontal: 8 },
}));
