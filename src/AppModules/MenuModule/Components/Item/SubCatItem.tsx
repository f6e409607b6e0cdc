import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VTouchableNativeFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableNativeFeedback/K3VTouchableNativeFeedback';
import { insideApp } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import type { ShownItem } from '../../MenuModels';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { itemAddress, itemLinkParams } from '../../Utils/itemLinks';
import { ItemView } from './ItemView';
import { openItem } from './openItem';
import { useItemFacts } from './useItemFacts';
import { VerticalItem } from './VerticalItem';

export interface SubCatItemProps {
  /** The item. */
  readonly subCategories: ShownItem;
  readonly screenName: string;
  /** The picture of its subcategory, for the item's sheet. */
  readonly subCatImage?: string;
  /** Names or slugs, for the item's address. */
  readonly categoryTitle?: string;
  readonly subCategoryTitle?: string;
  /** With the picture on top, but for the results of a search. */
  readonly isColumnView?: boolean;
  /** As a card with a large picture. */
  readonly isVerticalLayout?: boolean;
  readonly fromSearchMenu?: boolean;
  readonly customViewStyle?: StyleProp<ViewStyle>;
}

/** An item of the menu, as a row or a card. A press opens its sheet; nothing is added from here. */
export const SubCatItem = memo(function SubCatItem({
  subCategories: item,
  screenName,
  subCatImage,
  categoryTitle,
  subCategoryTitle,
  isColumnView = false,
  isVerticalLayout = false,
  fromSearchMenu,
  customViewStyle,
}: SubCatItemProps) {
  const styles = useMenuCategoryItemsStyle();
  const store = useAppStore();
  const facts = useItemFacts(item);
  const isWide = useIsWide();
  const isColumn = isColumnView && !fromSearchMenu;
  const link = itemLinkParams(item, categoryTitle, subCategoryTitle);
  const isWholeLink = isValidString(link.categoryName) && isValidString(link.subCategoryName);

  const open = () =>
    openItem(store, {
      itemDetail: item,
      subCatImage,
      fromSearchMenu,
      isLandscapeTabletWebDevice: isWide,
      ...(isWeb() && isCustomerApp() && isWholeLink && link),
    });
  const press = isCustomerApp()
    ? { role: 'link' as const, href: itemAddress(link), onPress: insideApp(open) }
    : { onPress: open };

  return (
    <K3VTouchableNativeFeedback
      screenName={screenName}
      id={`${VIEW_ID.TITLE_WRAPPER}_${item.name}`}
      // As high as the cards beside it.
      viewStyle={{ flexGrow: 1 }}
      style={!isColumn && styles.menuTouchable}
      {...(isWide ? { activeOpacity: 1, underlayColor: 'transparent' } : { activeOpacity: 0.2 })}
      {...press}
    >
      {isVerticalLayout && !isColumn ? (
        <VerticalItem facts={facts} screenName={screenName} />
      ) : (
        <ItemView
          variant={isColumn ? 'column' : 'default'}
          facts={facts}
          screenName={screenName}
          customStyle={customViewStyle}
        />
      )}
    </K3VTouchableNativeFeedback>
  );
}, propsAreEqual);

/** A menu that is loaded again brings new records, most of them with the same content. */
function propsAreEqual(previous: SubCatItemProps, next: SubCatItemProps) {
  return isDeepEqual(previous, next);
}
