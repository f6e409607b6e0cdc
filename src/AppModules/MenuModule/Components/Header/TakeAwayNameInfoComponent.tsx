import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { getTakeawayAddress } from '#/AppModules/TakeawayDetailsModule/Utils/getTakeawayAddress';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectDeliveryChargeEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import {
  selectStoreConfigResponse,
  selectTakeawayName,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { isCustomerApp, isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString, shouldShow } from '#/K3VBaseModule/Utils/Guards';
import { defaultTouchArea, touchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import {
  isRatingShown,
  Rating,
} from '#/YumviaApp/TakeawayListModule/Components/Card/RatingComponent';
import { getRatings } from '#/YumviaApp/TakeawayListModule/Utils/takeawayFields';
import { useAboutPress } from '../../Hooks/useStorePresses';
import { MINIMUM_REVIEW_COUNT } from '../../MenuConstants';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';
import { useMenuListStyle } from '../../Styles/MenuListStyle';
import { useTakeAwayNameInfoComponentStyle } from '../../Styles/TakeAwayNameInfoComponentStyle';
import { openReviews } from '../../Utils/menuNavigation';
import { routePlace } from '../../Utils/routePlace';
import { FavouriteButton } from '../TopBar/FavouriteButton';
import { RenderDeliveryCharge, RenderDistance, selectDistance } from './TakeawayLines';

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;

export function selectTakeawayLogo(state: RootState): string | undefined {
  const store = selectStoreConfigResponse(state);
  return [store?.setting?.logo_url, store?.website_logo_url].find(isValidString);
}

function TakeawayLogo() {
  const styles = useTakeAwayNameInfoComponentStyle();
  const name = useAppSelector(selectTakeawayName);
  const brand = useAppSelector((state) => selectInitialConfigWeb(state)?.franchise?.name);
  const logo = useAppSelector(selectTakeawayLogo);
  if (!logo) return null;
  return (
    <View {...setTestId(screenName, VIEW_ID.TAKEAWAY_LOGO_VIEW)} style={styles.taLogoImageView}>
      <K3VImage
        screenName={screenName}
        id={VIEW_ID.TAKEAWAY_LOGO}
        source={logo}
        resizeMode="contain"
        alt={isValidString(brand) ? `${name} - ${brand}` : name}
        style={styles.taLogoImage}
      />
    </View>
  );
}

function NameRow({ isWide }: { readonly isWide: boolean }) {
  const styles = useTakeAwayNameInfoComponentStyle();
  const { favoriteIconView } = useMenuListStyle();
  const texts = useTexts();
  const showAbout = useAboutPress();
  const name = useAppSelector(selectTakeawayName).trim();
  return (
    <View style={styles.takeAwayNameBlock}>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.TAKEAWAY_NAME_TITLE_TEXT}${name}`}
        webID={VIEW_ID.TAKEAWAY_NAME_TITLE_TEXT}
        role="heading"
        aria-level={1}
        numberOfLines={2}
        style={[styles.takeawayNameStyle, !isWide && styles.takeawayNameStyleSmall]}
      >
        {name}
      </K3VText>
      {!isWide && (
        <K3VIcon
          icon={FONT_ICON.INFO_ICON_UNFILLED}
          size={20}
          aria-label={texts.ABOUT_TEXT}
          onPress={showAbout}
        />
      )}
      {isWide && isNonCustomerApp() && (
        <FavouriteButton hitSlop={touchArea(20, 10, 10, 15)} style={favoriteIconView} />
      )}
    </View>
  );
}

/** The street and the town. */
function selectAddress(state: RootState): string {
  const { number, street, town, city, postcode, address } = selectStoreConfigResponse(state) ?? {};
  const whole = getTakeawayAddress({
    storeConfigNumber: number,
    storeConfigStreet: street,
    storeConfigTown: town,
    storeConfigCity: city,
    storeConfigPostcode: postcode,
    storeConfigAddress: address,
  });
  const parts = whole.split(',').slice(0, 2);
  return parts
    .map((part) => part.trim())
    .filter(Boolean)
    .join(', ');
}

function AddressRow() {
  const styles = useTakeAwayNameInfoComponentStyle();
  const address = useAppSelector(selectAddress);
  if (!address) return null;
  return (
    <View style={styles.addressContainer}>
      <K3VIcon
        screenName={screenName}
        id={VIEW_ID.INFO_CON}
        icon={FONT_ICON.MAP_STOKE}
        size={20}
        style={styles.addressIcon}
      />
      <K3VText
        screenName={screenName}
        id={VIEW_ID.ORDER_NOW_PAGE_TA_ADDRESS}
        role="heading"
        aria-level={2}
        numberOfLines={2}
        style={styles.addressTextStyle}
      >
        {address}
      </K3VText>
    </View>
  );
}

function RatingLink() {
  const texts = useTexts();
  const store = useAppSelector(selectStoreConfigResponse);
  if (!store || !isRatingShown(store.feedback, store.total_reviews)) return null;
  return (
    <K3VLinkButton
      screenName={screenName}
      id={VIEW_ID.RATING_MAIN_VIEW}
      aria-label={texts.formatString(
        texts.RATED_IN_REVIEWS,
        store.name ?? '',
        getRatings(store.rating),
        store.total_reviews ?? 0,
      )}
      to={{ screen: 'order_review_all', params: routePlace(store) }}
      action={() => openReviews(store)}
      disabled={Number(store.rating) === MINIMUM_REVIEW_COUNT}
      hitSlop={defaultTouchArea(12)}
    >
      <Rating
        screenName={screenName}
        itemName={store.name}
        rating={store.rating}
        reviews={store.total_reviews}
        iconSize={18}
      />
    </K3VLinkButton>
  );
}

function AboutLink() {
  const styles = useTakeAwayNameInfoComponentStyle();
  const texts = useTexts();
  const store = useAppSelector(selectStoreConfigResponse);
  const isShown = useAppSelector(({ appConfiguratorState }) =>
    Boolean(shouldShow(appConfiguratorState.show_about_option)),
  );
  const showAbout = useAboutPress();
  if (!isShown) return null;
  return (
    <K3VLinkButton
      screenName={screenName}
      id={VIEW_ID.ABOUT_US_SUB_VIEW}
      to={{ screen: 'takeaway_details', params: routePlace(store) }}
      action={showAbout}
      hitSlop={defaultTouchArea(14)}
      style={styles.aboutLink}
    >
      <K3VIcon
        screenName={screenName}
        id={VIEW_ID.INFO_CON}
        icon={FONT_ICON.INFO_ICON_UNFILLED}
        size={18}
        style={styles.aboutIcon}
      />
      <K3VText screenName={screenName} id={VIEW_ID.VIEW_INFO_TEXT} style={styles.infoTextStyle}>
        {isCustomerApp() ? texts.INFO : texts.ABOUT_TEXT}
      </K3VText>
    </K3VLinkButton>
  );
}

function RenderDistanceMobile() {
  const styles = useTakeAwayNameInfoComponentStyle();
  const distance = useAppSelector(selectDistance);
  if (!distance) return null;
  return (
    <K3VText
      screenName={screenName}
      id={VIEW_ID.MILES_VALUE_TEXT}
      style={styles.distanceTextStyle}
    >{`( ${distance} )`}</K3VText>
  );
}

function NarrowDetails() {
  const styles = useTakeAwayNameInfoComponentStyle();
  const showsCharge = useAppSelector(selectDeliveryChargeEnabled);
  return (
    <>
      <AddressRow />
      <View style={styles.infoAndRatingWrapper}>
        <RenderDistanceMobile />
        <RatingLink />
      </View>
      {showsCharge && <RenderDeliveryCharge />}
    </>
  );
}

/** Who the takeaway is, and what a delivery from it costs. A press tells more about it. */
export function TakeAwayNameInfoComponent() {
  const styles = useTakeAwayNameInfoComponentStyle();
  const isWide = useIsWide();
  const isEvent = useAppSelector(selectSelectedEventOrderFlow);
  const hasLogo = Boolean(useAppSelector(selectTakeawayLogo));
  const showAbout = useAboutPress();
  return (
    <K3VTouchableOpacity
      // Its links say what it does; this only makes the whole block answer a press.
      role="none"
      focusable={false}
      activeOpacity={1}
      style={[
        styles.takeAwayNameInfoComponentContainer,
        !hasLogo && [{ paddingTop: 15 }, styles.takeAwayNameInfoComponentAdditionalStyles],
      ]}
      onPress={showAbout}
    >
      <TakeawayLogo />
      <View style={isEvent ? styles.leftContainerStyleEventorder : styles.leftContainerStyle}>
        <NameRow isWide={isWide} />
        {isWide ? (
          <>
            <AddressRow />
            <View style={styles.distanceAndDelivery}>
              <RenderDistance />
              <RenderDeliveryCharge />
            </View>
          </>
        ) : (
          <NarrowDetails />
        )}
      </View>
      {isWide && (
        <View style={styles.rightContainerStyle}>
          <AboutLink />
          <RatingLink />
        </View>
      )}
    </K3VTouchableOpacity>
  );
}
