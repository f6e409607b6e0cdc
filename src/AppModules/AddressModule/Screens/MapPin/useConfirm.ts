/*
 * Carries a confirmed pin onward: either to the address form, or straight into a saved address
 * when a looked-up address was compared with the typed one. The route's params choose between the
 * two once, in the returned `confirm`, so the screen needn't know which applies. In both cases
 * pinnedPoint decides whether there is a position at all, and a pin that merely stands where the
 * map had to start adds none. Editing the suggestion is a third way, which saves nothing and opens
 * the form.
 */
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { addAddressAction, setIsMapOpen, updateAddressAction } from '../../AddressActions';
import { addressFormaterSelector } from '../../AddressConfigSelectors';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import type { AddressNavigation } from '../../AddressModels';
import { getAddressFromLatLong } from '../../PlaceActions';
import { getFormattedFullAddress } from '../../Utils/addressLines';
import { getValidAddress } from '../../Utils/addressTexts';
import {
  accuracyOf,
  isInEditGroup,
  isMoved,
  type Pin,
  type PinParams,
  pinnedPoint,
  pointOf,
} from './pin';

const FORM = SCREEN_OPTIONS.ADD_ADDRESS_FORM_SCREEN.route_name;

/** The ways on from the pin screen. */
export function useConfirm(params: PinParams, navigation: AddressNavigation) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const templates = useAppSelector(addressFormaterSelector);
  const isWide = useIsWide();
  const { viewType, data, source, paymentAction, isManual, popBack, onItemPress } = params;
  const { orginalAddress, reverseLookupAddress } = params.revesreLookupAddressObj ?? {};
  const closeMap = () => navigation.canGoBack() && navigation.goBack();

  function handToForm(pin: Pin) {
    // Undefined when the pin has no real position. Spreading it then adds nothing, so coordinates
    // already in `data` stay as they are.
    const point = pinnedPoint(pin);
    const address = { ...data, ...point };
    const forForm = {
      viewType,
      geoLocation: point && { ...point, ...pin.span },
      ...point,
      location_accuracy: accuracyOf(pin, params),
      onItemPress,
      type: Boolean(isManual && params.type),
      source,
      paymentAction,
    };
    if (isInEditGroup(params)) {
      // On a wide screen the map is closed here before the form opens; on a narrow one popBack is
      // passed on to the form instead.
      if (popBack && isWide) closeMap();
      handleNavigation(FORM, {
        ...forForm,
        data: { ...address, ...(pin.isStartKnown && { initalCoordinates: pin.start }) },
        popBack: popBack && !isWide,
      });
    } else {
      if (isWide) closeMap();
      handleNavigation(FORM, { ...forForm, ...pin.span, isManual, data: address });
      // A new address entered by hand has just a point so far, so the address at that point is
      // looked up while the form opens.
      if (viewType === ADDRESS_FORM_TYPE.ADD && isManual && point) {
        const screenName = SCREEN_OPTIONS.GET_ADDRESS_MAP.route_name;
        dispatch(
          getAddressFromLatLong({ ...point, screenName, isUpdateAddressFromLocation: true }),
        );
      }
    }
    dispatch(setIsMapOpen(false));
  }

  // The pin's point is spread after the chosen address and so replaces its coordinates.
  // geoPinMoved is added only if both latitude and longitude changed; a move due north still
  // changes the saved point but isn't noted there.
  function saveChosen(pin: Pin, isTyped: boolean) {
    const chosen = isTyped ? orginalAddress : reverseLookupAddress;
    const address = {
      ...chosen,
      // The suggestion lies over the typed address, whose line would contradict it.
      formatted_address: getFormattedFullAddress(chosen, templates),
      ...pinnedPoint(pin),
      extra_meta: {
        ...data?.extra_meta,
        ...(isMoved(pin) && { geoPinMoved: pin.point }),
        [isTyped ? 'originalAddress' : 'suggestedAddress']: true,
      },
    };
    trackEvent(ANALYTICS_EVENTS.REVERSE_LOOKUP_ADDRESS_CONFIRM_ADDRESS_CLICKED, {
      addressData: JSON.stringify(address),
      userSelectedAddress: isTyped
        ? ANALYTICS_EVENTS.REVERSE_LOOKUP_ADDRERSS_ORGINAL_ADDRESS_CLICKED
        : ANALYTICS_EVENTS.REVERSE_LOOKUP_ADDRESS_SUGGESTED_ADDRESS_CLICKED,
    });
    const lookup = getValidAddress(address);
    // With an id the address exists already and is updated; the return keeps it from being added a
    // second time below.
    if (isValidElement(data?.id)) {
      const { id } = data;
      const screens = popBack ? 2 : 1;
      closeMap();
      dispatch(
        updateAddressAction(navigation, id, address, lookup, screens, viewType, null, source),
      );
      return;
    }
    // The action is extended with further fields after it was created, so a field of the same name
    // in it would be overwritten.
    dispatch({
      ...addAddressAction(navigation, address, lookup, true),
      isFromQC: true,
      viewType,
      showToastMessage: texts.ADDRESS_ADDED_SUCCESS,
      isLandscapeView: isWide,
      isQc: params.type ?? false,
      paymentAction,
    });
  }

  function editSuggested() {
    // geoLocation is undefined when the found address lacks a valid latitude or longitude.
    const forForm = { ...params, geoLocation: pointOf(reverseLookupAddress) };
    handleNavigation(FORM, forForm);
    // JSON.stringify drops keys that are undefined, so paymentAction doesn't reach the analytics,
    // though the form still receives it.
    trackEvent(ANALYTICS_EVENTS.REVERSE_LOOKUP_ADDRESS_SUGGESTED_ADDRESS_EDIT_CLICKED, {
      addressData: JSON.stringify({ ...forForm, paymentAction: undefined }),
    });
  }

  // The screen calls this with the pin and the choice, so both functions must take the pin first.
  return { confirm: params.isReversLookup ? saveChosen : handToForm, editSuggested };
}
