/*
 * Draws where the form's address lies as a map preview and a line of text, and leads to the
 * screens that change it. Both are worked out from the form at each render. A press on the map
 * pushes the map screen with the form's values as `data`, while the edit link goes to the search
 * screen with the line as its text. An entry by hand has neither way out and shows the line alone.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation, push } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { isValidElement, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { defaultCoordinateSelector } from '../../AddressConfigSelectors';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import { type Form, fieldsOf, positionOf } from './addressForm';
import { MapPreview } from './MapPreview';
import type { ChangeForm } from './useAddressForm';
import { useFormStyles } from './useFormStyles';

interface PlaceSummaryProps {
  readonly form: Form;
  readonly change: ChangeForm;
  readonly line: string;
}

/**
 * Presses that follow an opening sooner than this are dropped, so that a double tap doesn't push
 * two map screens.
 */
const MAP_GUARD_MS = 500;

/** The place as a small map and as one line, each with its way to change it. */
export function PlaceSummary({ form, change, line }: PlaceSummaryProps) {
  const styles = useFormStyles();
  const texts = useTexts();
  const countryCentre = useAppSelector((state) => defaultCoordinateSelector(state));
  // A ref, because noting the time needn't draw anything. Starting from 0 lets the first press
  // through.
  const mapOpenedAt = useRef(0);
  const { params } = form.given;
  const id = params.data?.id;
  const position = positionOf(form);
  // The country's centre only gives the map somewhere to look. It is never put into `data`, which
  // takes `position` alone.
  const latitude = safeFloatValue((position ?? countryCentre)?.latitude);
  const longitude = safeFloatValue((position ?? countryCentre)?.longitude);

  function openMap() {
    // Without a building type there are no fields yet, and the map stays shut.
    if (!fieldsOf(form) || Date.now() - mapOpenedAt.current < MAP_GUARD_MS) return;
    mapOpenedAt.current = Date.now();
    push(SCREEN_OPTIONS.GET_ADDRESS_MAP.route_name, {
      ...params,
      latitude,
      longitude,
      isFromAddresForm: true,
      isReversLookup: false,
      data: { ...form.values, ...position, id },
    });
  }

  function openSearch() {
    // The form stays in use behind the search, so it must not come back still marked by an earlier
    // attempt to save.
    change((held) => ({ ...held, isSaveAttempted: false }));
    handleNavigation(SCREEN_OPTIONS.ADD_LOCATION_SEARCH_SCREEN.route_name, {
      viewType: isValidElement(id) ? ADDRESS_FORM_TYPE.EDIT : (params.viewType ?? undefined),
      addressText: line,
      addressId: id,
      isEditFormattedAddress: true,
      source: params.source,
      popBack: params.popBack,
      paymentAction: params.paymentAction,
    });
  }

  return (
    <>
      {!params.isManual && (
        <MapPreview latitude={latitude} longitude={longitude} onPress={openMap} />
      )}
      {line !== '' && (
        <View style={styles.line}>
          <K3VText style={styles.lineText}>{line}</K3VText>
          {!params.isManual && (
            <K3VTouchableOpacity
              aria-label={texts.ADDRESS_FORM_EDIT_ADDRESS}
              hitSlop={30}
              onPress={openSearch}
            >
              <K3VText style={styles.link}>{texts.EDIT}</K3VText>
            </K3VTouchableOpacity>
          )}
        </View>
      )}
    </>
  );
}
