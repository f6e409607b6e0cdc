import { type Animated, View } from 'react-native';
import { getItemMisc } from '#/AppModules/BasketModule/Utils/itemTexts';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { StoreType } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  selectDualPricePercentage,
  selectStoreConfigResponse,
  selectStoreType,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { formatMetaTags } from '#/Web/Seo/getMetaTagsWithDetails';
import { SEO_TITLES } from '#/Web/Seo/SeoTitles';
import { ItemDetailsHeader } from '../../Components/ItemSheet/ItemDetailsHeader';
import { NestedAddonTree } from '../../Components/ItemSheet/NestedAddonTree';
import { SubCatSectionHeader } from '../../Components/ItemSheet/SubCatSectionHeader';
import { VIEW_ID } from '../../MenuViewIds';
import { useRepeatAddOnWidgetStyle } from '../../Styles/RepeatAddOnWidgetStyle';
import { constructNestedAddonsForBasketReceipt } from '../../Utils/AddOns/basketAddOns';
import { getDualPrice } from '../../Utils/getDualPrice';
import { getOfferText } from '../../Utils/getOfferText';
import { getAllergyContent, parseItemJsonFields } from '../../Utils/itemFields';
import { isItemCommentEnabled } from '../../Utils/storeRules';
import { NoteRow } from './NoteRow';
import { SHEET, type SheetItem } from './sheetItem';

/** What was chosen with a line of the basket; it can't be changed any more. */
function LineAddOns({ addons }: Pick<SheetItem, 'addons'>) {
  const styles = useStyles();
  const { addOnText } = useRepeatAddOnWidgetStyle();
  const { ADDONS } = useTexts();
  const trees = constructNestedAddonsForBasketReceipt(addons);
  if (trees.length === 0) return null;
  return (
    <View>
      <SubCatSectionHeader title={ADDONS} screenName={SHEET} />
      <K3VText screenName={SHEET} id={VIEW_ID.SELECTED_ADD_ON} style={[addOnText, styles.addOns]}>
        {trees.map((tree, index) => (
          <NestedAddonTree key={tree.id} item={tree} lastElement={index === trees.length - 1} />
        ))}
      </K3VText>
    </View>
  );
}

/** A takeaway's own app names a dish's picture as its page is named. */
const pictureTitle = (
  itemName: string | undefined,
  takeaway: StoreConfiguration | null | undefined,
  storeType: StoreType,
) =>
  formatMetaTags(SEO_TITLES[SHEET], {
    location: takeaway?.town,
    appName: takeaway?.name,
    itemName,
    storeType,
  });

interface SheetHeaderProps {
  readonly item: SheetItem;
  readonly isEditing: boolean;
  readonly subCatImage?: string;
  readonly image?: string;
  readonly imageOpacity: Animated.WithAnimatedValue<number>;
  readonly onPictureHeight: (height: number) => void;
  readonly isTwoColumn: boolean;
  /** Of one, with what is chosen. */
  readonly price: string;
  /** How many one must take at least, where that is limited. */
  readonly minimum?: number;
  readonly note: string;
  readonly onNotePress: () => void;
  readonly onNoteDelete: () => void;
  readonly onPicturePress: (picture: string) => void;
}

/** What the sheet says of its item above the add-ons. */
export function SheetHeader({ item, isEditing, note, ...sheet }: SheetHeaderProps) {
  const texts = useTexts();
  const fraction = useAppSelector(selectDualPricePercentage);
  const takeaway = useAppSelector(selectStoreConfigResponse);
  const storeType = useAppSelector(selectStoreType);
  const allergenInfo = getAllergyContent(item.allergie);
  return (
    <ItemDetailsHeader
      screenName={SHEET}
      name={item.name}
      secondLanguage={item.second_language_name}
      price={sheet.price}
      dualPrice={getDualPrice(sheet.price, fraction)}
      offerLabel={getOfferText(item.offer, texts)}
      deals={item.deals}
      misc={{ prep_time: safeFloatValue(getItemMisc(item).prep_time) }}
      // Only the menu's own dishes have them as a field.
      calories={parseItemJsonFields({ nutrition: item.nutrition }).calories}
      description={item.description}
      second_language_description={item.second_language_description}
      allergenInfo={allergenInfo}
      isItemMinMaxQtyEnable={sheet.minimum !== undefined}
      getItemMinQty={sheet.minimum}
      showItemImage={!sheet.isTwoColumn}
      image={sheet.image}
      subCatImage={sheet.subCatImage}
      imageAltTitle={isCustomerApp() ? pictureTitle(item.name, takeaway, storeType) : item.name}
      resizeMode={sheet.isTwoColumn ? 'contain' : 'cover'}
      animatedOpacity={sheet.imageOpacity}
      onPictureHeight={sheet.onPictureHeight}
      handleSelecteditem={sheet.onPicturePress}
      ar_image={item['3d_image']}
      isItemCommentsEnabled={isItemCommentEnabled(takeaway?.ORDER_ITEM_COMMENT)}
      renderItemInstruction={() => (
        <NoteRow
          note={note}
          isBelowAllergens={isNonEmptyString(allergenInfo)}
          onPress={sheet.onNotePress}
          onDelete={sheet.onNoteDelete}
        />
      )}
      renderSelectedAddons={() => isEditing && <LineAddOns addons={item.addons} />}
    />
  );
}

const useStyles = makeStyles(() => ({
  addOns: { marginHorizontal: 16, marginVertical: 5 },
}));
