/*
 * Stacks the texts of an item: its name as a heading, a note if it is priced by its add-ons, the
 * calories, a line of labels and the description. Each part below the name appears only if the
 * facts have something for it. The quantity is told in two ways, as text before the name and in
 * the label for screen readers, and the two follow different rules.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { isArrayNonEmpty, isPriceZero, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { DEFAULT_ITEM_COUPON_ADDON_PRICE } from '../../MenuConstants';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { getItemQuantityText } from '../../Utils/itemNames';
import { DealsLabel } from '../ItemSheet/DealsLabel';
import { PrepTimeLabel } from '../ItemSheet/PrepTimeLabel';
import { OfferLabel } from './OfferLabel';
import type { ItemFacts } from './useItemFacts';

/**
 * Both the row and the column of ItemView use this, and differ only in firstQuantity.
 */
interface TitleDescriptionProps {
  readonly facts: ItemFacts;
  readonly screenName: string;
  /** From which quantity on it stands before the name. */
  readonly firstQuantity?: number;
}

/** All that a row or card says of an item, but its price. */
export function TitleDescription({ facts, screenName, firstQuantity = 2 }: TitleDescriptionProps) {
  // The styles are shared with the other parts of a card, so a change to one of them can show
  // there too.
  const styles = useMenuCategoryItemsStyle();
  const texts = useTexts();
  // With the default firstQuantity of 2, an item that is in the basket once shows no number, but
  // its aria-label still tells the quantity. At 0 there is no aria-label, and the name itself is
  // read. The description is tested on the raw item but shown as the facts have it. The line of
  // labels is there if at least one of preparation time, offer or deals is, so that an item
  // without them leaves no empty gap.
  const { item, name, description, quantity, calories, prepTimeText, offerText } = facts;
  return (
    <>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.ITEM_NAME_TEXT}${name}`}
        role="heading"
        aria-level={4}
        // One that is in the basket is marked by colour alone.
        aria-label={quantity > 0 ? getItemQuantityText(quantity) + name : undefined}
        numberOfLines={2}
        style={styles.menuName}
      >
        {quantity >= firstQuantity && (
          <K3VText
            screenName={screenName}
            id={`${VIEW_ID.ITEM_NAME_TEXT}_${quantity}`}
            webID={VIEW_ID.ITEM_NAME_TEXT}
            style={styles.quantityTextStule}
          >
            {getItemQuantityText(quantity)}
          </K3VText>
        )}
        {name}
      </K3VText>
      {facts.fromPrice === DEFAULT_ITEM_COUPON_ADDON_PRICE && (
        <K3VText
          screenName={screenName}
          id={VIEW_ID.ITEM_CALORIES}
          style={styles.priceByaddonStyle}
        >
          {texts.PRICED_BY_ADDON}
        </K3VText>
      )}
      {!isPriceZero(calories?.value) && (
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.ITEM_CALORIES}_${calories?.value}`}
          style={styles.menuDesc}
        >
          {`${plainFigure(calories?.value)} ${calories?.unit ?? ''}`}
        </K3VText>
      )}
      {(prepTimeText || offerText || isArrayNonEmpty(item.deals)) && (
        <View style={styles.miscLabel}>
          {prepTimeText && (
            <PrepTimeLabel screenName={screenName} itemPrepTimeText={prepTimeText} />
          )}
          {offerText && <OfferLabel facts={facts} screenName={screenName} />}
          <DealsLabel deals={item.deals} screenName={screenName} />
        </View>
      )}
      {isValidString(item.description) && (
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.ITEM_DESCRIPTION}_${item.description}`}
          numberOfLines={2}
          style={styles.menuDesc}
        >
          {description}
        </K3VText>
      )}
    </>
  );
}
