/*
 * Draws one free dish with its name, its description if it has one, a note on how many are left,
 * and its buttons. The optional count decides the shape of the row: without it there is just an
 * Add button, with it come the note and a Remove button. The row keeps no state; a press hands the
 * whole item to the parent, and the outcome returns as a new count in the props.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { getName } from '#/AppModules/MenuModule/Utils/itemNames';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME } from '../../BasketConstants';
import type { GiftItem } from '../../BasketModels';
import { useFreeItemsStyle } from './freeItemsStyle';

const screenName = SCREEN_NAME.FREE_ITEM_LIST;

interface GiftItemsComponentProps {
  readonly item: GiftItem;
  readonly handleItemClicked: (item: GiftItem) => void;
  /** Only what a coupon gives away is counted, and can be given back. */
  readonly remaining?: number;
  /** The menu doesn't hold it now. */
  readonly isNotAvailableNow?: boolean;
  /**
   * Needed in every row, yet called only from the Remove button, which a row without a count
   * doesn't draw.
   */
  readonly handleRemoveItemClicked: (item: GiftItem) => void;
}

interface PressProps {
  readonly title: string;
  readonly name?: string;
  readonly id: string;
  readonly textId: string;
  readonly disabled?: boolean;
  readonly onPress: () => void;
}

/**
 * All rows show the same button texts, so the label adds the dish, as in 'Add Still Water'. Only
 * the visible text is put in capitals.
 */
function GiftButton({ title, name, id, textId, disabled, onPress }: PressProps) {
  const styles = useFreeItemsStyle();
  return (
    <K3VTouchableOpacity
      id={id}
      aria-label={`${title} ${name}`}
      disabled={disabled}
      hitSlop={8}
      style={[styles.button, disabled && styles.faded]}
      onPress={onPress}
    >
      <K3VText screenName={screenName} id={textId} style={styles.buttonText}>
        {title.toUpperCase()}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/** A dish to take for free. */
export const GiftItemsComponent = memo(function GiftItemsComponent(props: GiftItemsComponentProps) {
  const { item, remaining, isNotAvailableNow: isOut = false } = props;
  const { id, description } = item;
  const styles = useFreeItemsStyle();
  const texts = useTexts();
  const name = getName(item.name, item.second_language_name);
  // No count means nothing to use up, so such a row is never taken. A count below zero is treated
  // like 0.
  const isTaken = remaining !== undefined && remaining <= 0;

  // The order matters: a dish missing from the menu says so whatever its count. After that 1 has a
  // sentence of its own, 2 or more are put into the general one, and a row that is used up or not
  // counted gets an empty text.
  function remainingText() {
    if (isOut) return texts.FREE_ITEM_NOT_AVAILABLE;
    if (remaining === 1) return texts.FREE_ITEM_SINGLE_REMAINING_QTY_MSG;
    return remaining === undefined || isTaken
      ? ''
      : texts.formatString(texts.FREE_ITEM_REMAINING_QTY_MSG, remaining);
  }
  // An empty note draws no text element, so it leaves no gap between the lines.
  const note = remainingText();
  // Add and Remove are never enabled together. With 2 given and 1 taken, 1 remains and only Add
  // works; at 0 they swap. A dish that isn't available disables both.
  return (
    <K3VView
      screenName={screenName}
      id={`AddButton_${id}`}
      style={[styles.row, isOut && styles.faded]}
    >
      <View style={styles.words}>
        <K3VText screenName={screenName} id={`${name}_item`} style={styles.name}>
          {name}
        </K3VText>
        {isNonEmptyString(description) && (
          <K3VText screenName={screenName} id={`${description}_item`} style={styles.description}>
            {description}
          </K3VText>
        )}
        {note !== '' && (
          <K3VText
            screenName={screenName}
            id={`${name}_item`}
            style={[styles.remaining, isOut && styles.notAvailable]}
          >
            {note}
          </K3VText>
        )}
      </View>
      <View style={styles.buttons}>
        <GiftButton
          title={texts.ADD}
          name={name}
          id={`AddButton_${id}`}
          textId={`${name}_add_button`}
          disabled={isOut || isTaken}
          onPress={() => props.handleItemClicked(item)}
        />
        {remaining !== undefined && (
          <GiftButton
            title={texts.REMOVE}
            name={name}
            id={`RemoveButton_${id}`}
            textId={`${name}_remove_button`}
            disabled={isOut || !isTaken}
            onPress={() => props.handleRemoveItemClicked(item)}
          />
        )}
      </View>
    </K3VView>
  );
});
