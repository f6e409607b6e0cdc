/*
 * Builds the upper part of the item sheet from top to bottom: picture, name with price and labels,
 * facts, allergens, and two optional sections drawn by the caller. The outer component does little
 * but hand each section the props it needs. The title, facts and allergen sections are memoised,
 * so a change that concerns one of them leaves the others undrawn. The height of the area above
 * the name is measured and reported upwards.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { checkIsItemPrepTimeEnabled } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { boolValue, isPriceZero, isValidString, shouldHide } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { DEFAULT_ITEM_MINUMUM_QTY } from '../../MenuConstants';
import type { Calories, ItemDeal, ItemMisc } from '../../MenuModels';
import { VIEW_ID } from '../../MenuViewIds';
import { useItemDetailStyle } from '../../Styles/ItemDetailStyle';
import { getName } from '../../Utils/itemNames';
import { getItemPrepTimeText } from '../../Utils/menuTexts';
import { DealsLabel } from './DealsLabel';
import { ItemDescription } from './ItemDescription';
import { ItemHeaderPicture, type ItemHeaderPictureProps } from './ItemHeaderPicture';
import { OfferFade } from './OfferFade';
import { PrepTimeLabel } from './PrepTimeLabel';

/** There is no viewer for 3D pictures yet. */
const localFeatureGate = { show_ar_menu: false };

interface TitleProps {
  readonly screenName?: string;
  readonly name?: string;
  readonly secondLanguage?: string | null;
  /** Of one, with the chosen add-ons. */
  readonly price?: LooseNumber;
  /**
   * Appears just in front of `price`; if that counts as zero, neither is shown.
   */
  readonly dualPrice?: LooseNumber;
  readonly offerLabel?: string | null;
  readonly deals?: readonly ItemDeal[] | null;
  readonly misc?: ItemMisc | null;
}

interface FactsProps {
  readonly screenName?: string;
  readonly calories?: Calories | null;
  readonly description?: string | null;
  /**
   * Has an effect only where `description` is a valid text; alone it draws nothing.
   */
  readonly second_language_description?: string | null;
  readonly allergenInfo?: string | null;
  readonly isItemMinMaxQtyEnable?: boolean;
  /**
   * A number, not a function, despite its name. It is shown when it exceeds the default minimum
   * and `isItemMinMaxQtyEnable` is set, so a missing value shows nothing.
   */
  readonly getItemMinQty?: number;
}

interface ItemDetailsHeaderProps extends TitleProps, FactsProps, ItemHeaderPictureProps {
  /** False where the picture stands beside the header. */
  readonly showItemImage?: boolean;
  /** Told how high everything above the name is. */
  readonly onPictureHeight: (height: number) => void;
  readonly ar_image?: string | null;
  /**
   * Governs `renderItemInstruction` alone; `renderSelectedAddons` is called whenever it is given.
   */
  readonly isItemCommentsEnabled?: boolean;
  /**
   * Called as a plain function during render, not mounted as a component. A hook inside it would
   * count as one of the header's own, and since the call depends on `isItemCommentsEnabled`, the
   * order of hooks could change between renders.
   */
  readonly renderItemInstruction?: () => ReactNode;
  readonly renderSelectedAddons?: () => ReactNode;
}

/**
 * Draws a link when the local gate, the flag in the store and the platform all allow it and
 * `ar_image` is a valid text. The web is always left out.
 */
function ArLink({ ar_image }: Pick<ItemDetailsHeaderProps, 'ar_image'>) {
  const styles = useItemDetailStyle();
  const { VIEW_IN_AR } = useTexts();
  // Read before the early return below, because hooks must run in the same order on every render.
  const isOn = useAppSelector((state) => boolValue(state.appConfiguratorState.show_ar_menu));
  const isHidden = shouldHide(localFeatureGate.show_ar_menu) || !isOn || isWeb();
  if (isHidden || !isValidString(ar_image)) return null;
  return (
    <View style={styles.arButtonContainer}>
      <K3VTouchableOpacity
        style={styles.arButtonView}
        onPress={() => handleNavigation(SCREEN_OPTIONS.AR_VIEW.route_name, { imageUri: ar_image })}
      >
        <K3VText style={styles.arText}>{VIEW_IN_AR}</K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

/**
 * Compares its props shallowly, so `deals` and `misc` should keep their identity while their
 * content is the same; a fresh array or object on each render would defeat the memo.
 */
const Title = memo(function Title({
  screenName,
  name,
  secondLanguage,
  price,
  dualPrice,
  offerLabel,
  deals,
  misc,
}: TitleProps) {
  const texts = useTexts();
  const styles = useItemDetailStyle();
  const hasPrepTime = useAppSelector(checkIsItemPrepTimeEnabled);
  // Null when the feature is off, and then no label is drawn.
  const prepTimeText = hasPrepTime ? getItemPrepTimeText(misc?.prep_time, texts) : null;
  // With a dual price of 10.40 and a price of 10.00 the row reads '10.40 / 10.00', with the second
  // figure in the dual-price colour. Without one, the price stands alone in the usual style.
  const hasDualPrice = !isPriceZero(dualPrice);
  // Shared by the outer and the nested text, so this id occurs twice in the tree.
  const priceId = { screenName, id: VIEW_ID.ITEM_DETAIL_PRICE };
  return (
    <>
      <View style={styles.itemNameRow}>
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.ITEM_NAME}${name}`}
          role="heading"
          aria-level={2}
          numberOfLines={2}
          style={styles.itemNameText}
        >
          {getName(name, secondLanguage)}
        </K3VText>
        {!isPriceZero(price) && (
          <K3VText {...priceId} style={styles.priceText}>
            {hasDualPrice && `${dualPrice} / `}
            <K3VText {...priceId} style={[styles.priceText, hasDualPrice && styles.dualPriceColor]}>
              {price}
            </K3VText>
          </K3VText>
        )}
      </View>
      <View style={styles.itemLabels}>
        {prepTimeText && <PrepTimeLabel screenName={screenName} itemPrepTimeText={prepTimeText} />}
        {isValidString(offerLabel) && (
          <OfferFade style={styles.offerLabelBox}>
            <K3VText
              screenName={screenName}
              id={`${VIEW_ID.ITEM_OFFER}${offerLabel}`}
              numberOfLines={1}
              style={styles.offerLabel}
            >
              {offerLabel}
            </K3VText>
          </OfferFade>
        )}
        <DealsLabel deals={deals} screenName={screenName} />
      </View>
    </>
  );
});

/**
 * Each fact is checked on its own, so a missing one leaves no gap in the others. Calories without
 * a unit still show their figure.
 */
const Facts = memo(function Facts({
  screenName,
  calories,
  description,
  second_language_description,
  isItemMinMaxQtyEnable = false,
  getItemMinQty = DEFAULT_ITEM_MINUMUM_QTY,
}: FactsProps) {
  const styles = useItemDetailStyle();
  const { MINIMUM } = useTexts();
  // All the facts carry the same id as the description, the minimum quantity and the calories
  // included.
  const ids = { screenName, id: VIEW_ID.ITEM_DETAIL_DESCRIPTION };
  return (
    <>
      {isItemMinMaxQtyEnable && getItemMinQty > DEFAULT_ITEM_MINUMUM_QTY && (
        <K3VText {...ids} style={styles.itemQtyTxt}>{`${MINIMUM} ${getItemMinQty}`}</K3VText>
      )}
      {isValidString(calories?.value) && (
        <K3VText {...ids} style={styles.itemCalories}>
          {`${plainFigure(calories?.value)} ${calories?.unit ?? ''}`}
        </K3VText>
      )}
      {isValidString(description) && (
        <ItemDescription
          screenName={screenName}
          text={getName(description, second_language_description) ?? ''}
        />
      )}
    </>
  );
});

const Allergens = memo(function Allergens({
  screenName,
  allergenInfo,
}: Pick<FactsProps, 'screenName' | 'allergenInfo'>) {
  const styles = useItemDetailStyle();
  const { ALLERGEN_INFO } = useTexts();
  // Comes after the hooks above, which have to run even when there is nothing to show. Without
  // this return the title would stand over an empty text.
  if (!isValidString(allergenInfo)) return null;
  return (
    <View style={styles.allergenInfoContainer}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.ALLERGY_INFO_TITLE}
        style={styles.allergenInfoText}
      >
        {ALLERGEN_INFO}
      </K3VText>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.ALLERGY_CONTENT}
        style={styles.allergenContentText}
      >
        {allergenInfo}
      </K3VText>
    </View>
  );
});

/** All that the item sheet says of its item, above the add-ons. */
export function ItemDetailsHeader({
  screenName,
  showItemImage = true,
  onPictureHeight,
  ar_image,
  isItemCommentsEnabled = false,
  renderItemInstruction,
  renderSelectedAddons,
  ...item
}: ItemDetailsHeaderProps) {
  // The measured view is drawn even when `showItemImage` is false, so `onPictureHeight` is still
  // told a height: that of the link alone, or 0 when the link is absent too. The props are handed
  // on one by one because spreading `item` would give the memoised sections values they do not
  // use, and a change in any of those would redraw them.
  const styles = useItemDetailStyle();
  return (
    <View>
      <View onLayout={({ nativeEvent }) => onPictureHeight(nativeEvent.layout.height)}>
        {showItemImage && (
          <ItemHeaderPicture
            image={item.image}
            subCatImage={item.subCatImage}
            imageAltTitle={item.imageAltTitle}
            resizeMode={item.resizeMode}
            animatedOpacity={item.animatedOpacity}
            handleSelecteditem={item.handleSelecteditem}
          />
        )}
        <ArLink ar_image={ar_image} />
      </View>
      <View style={styles.headerDetails}>
        <Title
          screenName={screenName}
          name={item.name}
          secondLanguage={item.secondLanguage}
          price={item.price}
          dualPrice={item.dualPrice}
          offerLabel={item.offerLabel}
          deals={item.deals}
          misc={item.misc}
        />
        <Facts
          screenName={screenName}
          calories={item.calories}
          description={item.description}
          second_language_description={item.second_language_description}
          isItemMinMaxQtyEnable={item.isItemMinMaxQtyEnable}
          getItemMinQty={item.getItemMinQty}
        />
      </View>
      <Allergens screenName={screenName} allergenInfo={item.allergenInfo} />
      {isItemCommentsEnabled && renderItemInstruction?.()}
      {renderSelectedAddons?.()}
    </View>
  );
}
