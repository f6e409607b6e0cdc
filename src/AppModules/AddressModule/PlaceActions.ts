/*
 * Builds the plain actions for finding addresses and places: by position, by typed text, by
 * suggestion and by nearby search. The creators do no work beyond shaping fields and filling
 * defaults. Lookups by position, lookups by text and their cancellation share one action type, so
 * whoever handles it has to tell them apart by their fields.
 */
import type { PlainName } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { ADDRESS_TYPE } from './AddressActions';
import type { AddressRecord, NearbySearch, PlaceChoice, PlaceSearch } from './AddressModels';

/** By position, or else by text. */
interface PositionLookup {
  readonly latitude?: LooseNumber | null;
  readonly longitude?: LooseNumber | null;
  readonly address?: string;
  readonly screenName?: string;
  readonly isCallDeliveryLookup?: boolean;
  readonly updateCurrentLocation?: boolean;
  readonly forSearchTA?: boolean;
  readonly isUpdateAddressFromLocation?: boolean;
  /** Only ends the lookup that runs. */
  readonly cancel?: boolean;
}

/**
 * The type comes after the spread, so no field passed in can replace it.
 */
const lookUpPosition = (fields: PositionLookup) => ({
  ...fields,
  type: ADDRESS_TYPE.GET_ADDRESS_FROM_LOCATION,
});

/**
 * The four flags become false when left out, while latitude, longitude and screenName pass through
 * place as given. Coordinates aren't checked here, so a null one reaches the action.
 */
export const getAddressFromLatLong = ({
  isCallDeliveryLookup = false,
  updateCurrentLocation = false,
  forSearchTA = false,
  isUpdateAddressFromLocation = false,
  ...place
}: Omit<PositionLookup, 'address' | 'cancel'>) =>
  lookUpPosition({
    ...place,
    isCallDeliveryLookup,
    updateCurrentLocation,
    forSearchTA,
    isUpdateAddressFromLocation,
  });

/**
 * Has the same type as a real lookup but carries nothing except cancel, so a handler must look at
 * that field before it searches.
 */
export const cancelGetAddressFromLatLong = () => lookUpPosition({ cancel: true });

/**
 * Sends no coordinates, and leaves out updateCurrentLocation, forSearchTA and
 * isUpdateAddressFromLocation instead of setting them to false.
 */
export const getAddressFromUserInput = (
  address: string,
  screenName?: string,
  isCallDeliveryLookup = false,
) => lookUpPosition({ address, screenName, isCallDeliveryLookup });

/**
 * Turns undefined into null, so a lookup without a result still has a definite payload.
 */
export const setAddressFromLocationAction = (payload: AddressRecord | Missing) => ({
  type: ADDRESS_TYPE.GET_ADDRESS_FROM_LOCATION_SUCCESS,
  payload: payload ?? null,
});

export const resetAddressFromLocationAction = () => ({
  type: ADDRESS_TYPE.RESET_ADDRESS_FROM_LOCATION,
});

export const resetCurrentLocationAction = () => ({ type: ADDRESS_TYPE.RESET_CURRENT_LOCATION });

export const getAutocompleteFuzzySearchAreaAction = (fussySearchInput: Text) => ({
  type: ADDRESS_TYPE.FUSSY_SEARCH_AUTOCOMPLETE,
  fussySearchInput,
});

/**
 * Only the last two parameters have defaults; the other optional ones stay in the action as
 * undefined when omitted. The text isn't trimmed or checked for being empty.
 */
export const getAutoCompletePlaces = (
  text: string,
  sessiontoken?: Text,
  showToastMessage?: unknown,
  storeId?: LooseNumber | null,
  forAddorEditAddress = false,
  coordinates: PlaceSearch['coordinates'] = {},
) => ({
  type: ADDRESS_TYPE.MANAGE_ADDRESS_GET_AUTO_COMPLETE_PLACE,
  text,
  sessiontoken,
  showToastMessage,
  storeId,
  forAddorEditAddress,
  coordinates,
});

export const resetAutoCompletePlaces = () => ({
  type: ADDRESS_TYPE.RESET_MANAGE_ADDRESS_GET_AUTO_COMPLETE,
});

/**
 * As in lookUpPosition, the type is written last to win over the fields of the search.
 */
export const getNearByPlaces = (search: NearbySearch) => ({
  ...search,
  type: ADDRESS_TYPE.MANAGE_ADDRESS_GET_NEAR_BY_PLACE,
});

export const resetNearbyLocations = () => ({
  type: ADDRESS_TYPE.RESET_MANAGE_ADDRESS_NEAR_BY_AUTO_COMPLETE,
});

/**
 * All optional, because getAddressFromPlacesId fills in the defaults; lookUpPlaceAction adds none
 * and leaves missing fields out.
 */
interface PlaceOptions {
  readonly formLocationFetch?: boolean;
  readonly showToastMessage?: unknown;
  readonly userSearch?: boolean;
  readonly isNewUserLocation?: boolean;
  readonly isAddressSearched?: boolean;
  readonly redirectTaList?: boolean;
  readonly isLandscapeMode?: boolean | null;
  readonly isFromPromotionCoupon?: boolean;
  readonly isFromPromotionOffer?: boolean;
  readonly fromLocationSearchScreen?: boolean;
}

/** What the site's list links add. */
interface LinkOptions {
  readonly screen?: PlainName | '';
  readonly postCode?: Text;
  readonly town?: Text;
  readonly cuisines?: readonly string[];
  readonly isFromRouterSaga?: boolean;
  readonly brandName?: Text;
  readonly listType?: Text;
  /**
   * A separate key from redirectTaList, which differs in case alone; one action can carry both.
   */
  readonly redirectTAList?: boolean;
}

/** Finds the address of a suggested place; the other fields go to the search that follows. */
export const lookUpPlaceAction = (
  fields: PlaceOptions &
    LinkOptions & {
      readonly addressObj: PlaceChoice;
      readonly forSearchTA: boolean;
      readonly sessiontoken: Text;
    },
) => ({ ...fields, type: ADDRESS_TYPE.MANAGE_GET_ADDRESS_FROM_PLACE_ID });

/**
 * Omitted options become false, except userSearch and redirectTaList, which become true,
 * isLandscapeMode, which becomes null, and showToastMessage, which stays undefined. An explicit
 * false survives the ??, so { redirectTaList: false } turns that option off. The fields of
 * LinkOptions can't be given here; they need lookUpPlaceAction.
 */
export const getAddressFromPlacesId = (
  addressObj: PlaceChoice,
  forSearchTA: boolean,
  sessiontoken: Text,
  options: PlaceOptions = {},
) =>
  lookUpPlaceAction({
    addressObj,
    forSearchTA,
    sessiontoken,
    formLocationFetch: options.formLocationFetch ?? false,
    showToastMessage: options.showToastMessage,
    userSearch: options.userSearch ?? true,
    isNewUserLocation: options.isNewUserLocation ?? false,
    isAddressSearched: options.isAddressSearched ?? false,
    redirectTaList: options.redirectTaList ?? true,
    isLandscapeMode: options.isLandscapeMode ?? null,
    isFromPromotionCoupon: options.isFromPromotionCoupon ?? false,
    isFromPromotionOffer: options.isFromPromotionOffer ?? false,
    fromLocationSearchScreen: options.fromLocationSearchScreen ?? false,
  });

/**
 * Has a type of its own and carries no search options, unlike getAddressFromPlacesId.
 */
export const getAddressResponseFromPlaceId = (addressObj: PlaceChoice, sessiontoken?: Text) => ({
  type: ADDRESS_TYPE.GET_ADDRESS_RESPONSE_FROM_PLACE_ID,
  addressObj,
  sessiontoken,
});
