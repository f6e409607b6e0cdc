/*
 * Wraps the widgets of the information page so that each block finds its own data in the state and
 * a layout can place it without passing that data on. The blocks for description, hygiene, hours
 * and map return null when they have nothing to show, heading included; those for cuisines and
 * photos leave the empty case to their widgets. Most data comes from the store configuration, but
 * the photos have a state of their own.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { getCountryById } from '#/K3VBaseModule/Config/CountryData';
import {
  checkWebsiteHygieneRatingsEnabled,
  getHygieneRatingStatus,
} from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectCountryList } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { trimCommaAndSpace } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString, isSameId, isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import { isUKTakeaway } from '#/K3VBaseModule/Utils/Postcodes';
import { BlockHeading } from '../../Components/BlockHeading';
import { CuisinesGalleryWidget } from '../../Components/CuisinesGalleryWidget';
import { DescriptionComponent } from '../../Components/DescriptionComponent';
import { K3VImageGalleryWidget } from '../../Components/Gallery/K3VImageGalleryWidget';
import { HygienicRatingWidget } from '../../Components/Hygiene/HygienicRatingWidget';
import { MapLocationComponent } from '../../Components/MapLocationComponent';
import { OpenHours } from '../../Components/OpenHours/OpenHours';
import { SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';
import { getTakeawayAddress } from '../../Utils/getTakeawayAddress';

const screenName = SCREEN_NAME.INFORMATION;

export function DescriptionBlock() {
  const texts = useTexts();
  // Selecting the one field, not the whole configuration, redraws the block only when the
  // description changes.
  const description = useAppSelector((state) => selectStoreConfigResponse(state)?.description);
  // Without this, a takeaway that has no description would show the heading over nothing.
  if (!isNonEmptyString(description)) return null;
  return (
    <View>
      <BlockHeading
        icon={FONT_ICON.INFO_ICON_UNFILLED}
        title={texts.INFO}
        screenName={screenName}
        id={VIEW_ID.ABOUT_HEADING}
      />
      <DescriptionComponent screenName={screenName} text={description} />
    </View>
  );
}

export function CuisinesBlock() {
  const cuisines = useAppSelector((state) => selectStoreConfigResponse(state)?.cuisines);
  return <CuisinesGalleryWidget data={cuisines} screenName={screenName} />;
}

/**
 * All three must hold: the app's country is the UK, the country's feature gate is on and the
 * takeaway's own toggle allows it. The country is the app's, not the `country_id` of the takeaway.
 */
const selectShowsHygiene = (state: RootState): boolean =>
  isUKTakeaway(selectCountryId(state)) &&
  getHygieneRatingStatus(state.appState.countryBaseFeatureGateResponse) &&
  checkWebsiteHygieneRatingsEnabled(
    selectStoreConfigResponse(state)?.website_hygiene_ratings_toggle,
  );

/**
 * The hook stands in the condition itself, so it runs on each render whatever the outcome.
 */
export const HygieneBlock = () =>
  useAppSelector(selectShowsHygiene) ? <HygienicRatingWidget /> : null;

export function HoursBlock() {
  const texts = useTexts();
  const hours = useAppSelector((state) => selectStoreConfigResponse(state)?.opening_hours);
  const isEventFlow = useAppSelector((state) => state.eventOrderState.eventOrderFlow);
  // This holds in the event flow too: without `advanced` there is no block at all, and the flow
  // changes only the heading here.
  if (!hours?.advanced) return null;
  return (
    <View>
      <BlockHeading
        icon={FONT_ICON.CLOCK}
        title={isEventFlow ? texts.PREORDER_OPEN_HOURS : texts.OPEN_HOURS}
        screenName={screenName}
        id={VIEW_ID.OPEN_HOURS_HEADING}
      />
      <OpenHours openHoursData={hours} screenName={screenName} id={VIEW_ID.OPEN_HOURS_VIEW} />
    </View>
  );
}

/**
 * Without the check, `Number(null)` would give 0, which is a real latitude and longitude, and the
 * map would point into the sea. A text such as '53.96' that passes becomes the number 53.96.
 */
const coordinate = (value: LooseNumber | Missing) =>
  isValidNumber(value) ? Number(value) : undefined;

export function MapBlock() {
  const store = useAppSelector(selectStoreConfigResponse);
  const isEventFlow = useAppSelector((state) => state.eventOrderState.eventOrderFlow);
  const appCountryId = useAppSelector(selectCountryId);
  // Two countries meet here: the takeaway's, looked up by its `country_id`, and the app's. If they
  // differ, the phone number is asked for in international format.
  const country = getCountryById(useAppSelector(selectCountryList), store?.country_id);
  const address = getTakeawayAddress({
    storeConfigAddress: store?.address,
    storeConfigNumber: store?.number,
    storeConfigStreet: store?.street,
    storeConfigTown: store?.town,
    storeConfigCity: store?.city,
    storeConfigPostcode: store?.postcode,
  });
  // An address of empty parts can consist of separators alone: ', , ' becomes an empty text and
  // hides the map, while '12, York' leaves '12York' and shows it. The result serves only this
  // test; the text passed on below is trimmed at its ends instead.
  if (isEventFlow || !address.replaceAll(', ', '')) return null;
  return (
    <MapLocationComponent
      screenName={screenName}
      lat={coordinate(store?.lat)}
      long={coordinate(store?.lng)}
      address={trimCommaAndSpace(address)}
      storeConfigPhone={store?.phone}
      countryIso={country?.iso}
      isInternationalFormat={!isSameId(appCountryId, country?.id)}
      storeConfigResponse={store}
    />
  );
}

/**
 * The images belong to the takeaway whose gallery was answered last, which need not be the one in
 * the store configuration. The layouts therefore draw this block only once `isWhole` is true.
 */
export function PhotosBlock({ screenWidth }: { readonly screenWidth: number }) {
  const store = useAppSelector(selectStoreConfigResponse);
  const images = useAppSelector((state) => state.takeawayDetailsState.images);
  return (
    <K3VImageGalleryWidget
      data={images}
      storeConfigResponse={store}
      screenWidth={screenWidth}
      takeAwayName={store?.name ?? ''}
    />
  );
}
