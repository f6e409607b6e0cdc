/*
 * Lays out one item of the menu from facts that were worked out beforehand. The picture and the
 * texts are built once, and the variant then decides their order: a column has the picture on top,
 * a row has the texts first and the picture after them. The pieces inside read the same facts, so
 * nothing is fetched or selected here but styles and screen modes.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isTabletPortrait } from '#/K3VBaseModule/Utils/ScreenModes';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { ItemImage } from './ItemImage';
import { PriceLabel } from './PriceLabel';
import { TitleDescription } from './TitleDescription';
import type { ItemFacts } from './useItemFacts';

interface ItemViewProps {
  readonly variant?: 'default' | 'column';
  readonly facts: ItemFacts;
  readonly screenName: string;
  readonly customStyle?: StyleProp<ViewStyle>;
}

/** Named so in the test tools, whichever way it reads. */
export const cardId = ({ quantity }: ItemFacts) =>
  quantity > 0 ? VIEW_ID.ITEM_CARD : VIEW_ID.ITEM_CARD_ADDED_TO_CART;

/** An item as a row, with a bar at its edge once it is in the basket; or with its picture on top. */
export function ItemView({ variant = 'default', facts, screenName, customStyle }: ItemViewProps) {
  const styles = useMenuCategoryItemsStyle();
  const isUpright = isTabletPortrait(useScreenModes());
  const isColumn = variant === 'column';
  const ids = { screenName, id: cardId(facts) };
  // A row without an image gets no picture at all, which leaves the width to its texts. A column
  // keeps the place even then, and ItemImage has its default to fill it.
  const picture = (isColumn || isValidString(facts.item.image)) && (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.ITEM_IMAGE_WRAPPER}
      style={!isColumn && styles.rightViewWrapper}
    >
      <ItemImage
        facts={facts}
        screenName={screenName}
        style={[
          styles.itemImageStyle,
          isColumn && styles.itemImageStyleForColumn,
          isUpright && styles.itemImageStyleTablet,
        ]}
      />
    </K3VView>
  );
  // A column has no bar at its edge, so there the quantity is written from 1 on. In a row the bar
  // already tells of a single one, and the number starts at 2.
  const texts = (
    <K3VView screenName={screenName} id={VIEW_ID.TITLE_WRAPPER} style={styles.leftViewItemWrapper}>
      <TitleDescription facts={facts} screenName={screenName} firstQuantity={isColumn ? 1 : 2} />
      <PriceLabel facts={facts} screenName={screenName} />
    </K3VView>
  );
  if (isColumn) {
    return (
      <K3VView {...ids} style={[styles.columnItemView, customStyle]}>
        {picture}
        {texts}
      </K3VView>
    );
  }
  // A row takes one of the two edge styles in either state. customStyle comes last in the list, so
  // it can override them.
  const edge =
    facts.quantity > 0 ? styles.subCatSelectedItemStyle : styles.subCatUnSelectedItemStyle;
  return (
    <K3VView {...ids} style={[styles.menuItem, edge, customStyle]}>
      {texts}
      {picture}
    </K3VView>
  );
}
