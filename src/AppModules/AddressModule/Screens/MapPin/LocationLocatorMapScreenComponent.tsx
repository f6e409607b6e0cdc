/*
 * Draws the map on which an address is pinned, with a footer to confirm the place. usePin supplies
 * the pin and the handlers that the map's drag and settle events call, so the pin follows the map;
 * useConfirm supplies what happens on Confirm. The pin's distance from its start is worked out on
 * each render and drives the circle's colour, the hint and whether Confirm can be pressed. When
 * the route brings a looked-up address to compare, a panel with both addresses appears below the
 * map and a Cancel button joins the footer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { MapCircle } from '#/platform/ui/map';
import type { MapType } from '#/platform/ui/map/types';
import { MapViewContainer } from '#/YumviaApp/TakeawayListModule/Components/Map/MapViewContainer';
import { MAP_TYPE, WEB_MAP_OPTIONS } from '../../AddressConstants';
import { VIEW_ID } from '../../AddressViewConstants';
import { MapPin } from '../../Components/MapPin';
import { CurrentLocationButton, MapTypeButton, useLocationPermission } from './MapButtons';
import { isOutside, type PinParams } from './pin';
import { ReversLookupAddressText } from './ReversLookupAddressText';
import { useConfirm } from './useConfirm';
import { usePin } from './usePin';

const SCREEN = SCREEN_OPTIONS.GET_ADDRESS_MAP.route_name;
/**
 * One shared object, so a route without params hands the hooks the same reference on each render
 * instead of a new one.
 */
const NO_PARAMS: PinParams = {};

/** The pin stands still and the map is moved under it. */
export default function LocationLocatorMapScreenComponent({
  navigation,
  route: { params = NO_PARAMS },
}: ScreenProps<'get_address_map_modal'>) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const isBoxed = useIsWide();
  const isSaving = useAppSelector((state) => state.addressState.addressFormLoader);
  // The map below uses `starts` as its key: a new value mounts it afresh, with the pin's point and
  // span of that moment as its initialRegion. The rest of what usePin returns stays together in
  // `moves`.
  const { pin, starts, isTypedChosen, map, ...moves } = usePin(params);
  // Which function confirm is depends on params.isReversLookup: one saves the chosen address, the
  // other hands the pin to the form. Both are called with the same two arguments, and the one for
  // the form ignores the second.
  const { confirm, editSuggested } = useConfirm(params, navigation);
  // False until the permission is answered, so the device's position and the button that goes to
  // it appear later than the map itself.
  const isLocationGranted = useLocationPermission();
  // Kept here because the map and the button that switches it both need the value.
  const [mapType, setMapType] = useState<MapType>(MAP_TYPE.STANDARD);

  // Needs the flag as well as the addresses. It decides on the panel and on Cancel, and it hides
  // the button for the device's position.
  const review = params.isReversLookup ? params.revesreLookupAddressObj : undefined;
  // The limit itself is still allowed: with a limit of 300, a pin 300 m from its start can be
  // confirmed and one 301 m away can't. A pin without a limit is never too far and gets no circle.
  const isTooFar = isOutside(pin);
  const here = pin.postcode ? `${pin.postcode} (${texts.YOU_ARE_HERE})` : texts.YOU_ARE_HERE;

  // Confirm stays disabled while an address is being saved, so a second press can't send the same
  // pin again.
  const footer = (
    <View style={styles.footer}>
      {review && <FooterButton title={texts.CANCEL} isPlain onPress={handleGoBack} />}
      <FooterButton
        title={texts.CONFIRM_OTP_CONFIRM}
        disabled={isTooFar || isSaving}
        onPress={() => confirm(pin, isTypedChosen)}
      />
    </View>
  );

  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_VERTICAL_WIDE} aria-label={texts.EDIT_PIN_ON_MAP}>
      <Card
        radius={isWeb() && isBoxed ? 'sm' : 'none'}
        p="none"
        style={styles.fill}
        showClose={isWeb() && isBoxed}
        closeElevation
        onRequestClose={handleGoBack}
        footer={footer}
      >
        <View style={styles.map}>
          <MapViewContainer
            key={starts}
            setMapRef={map}
            style={StyleSheet.absoluteFill}
            initialRegion={{ ...pin.point, ...pin.span }}
            mapType={mapType}
            zoomControl={isWeb() && WEB_MAP_OPTIONS.zoomControl}
            showsUserLocation={isLocationGranted}
            onPanDrag={moves.onPanDrag}
            onRegionChangeComplete={moves.onSettled}
          >
            {pin.limit !== undefined && (
              <MapCircle
                center={pin.start}
                radius={pin.limit}
                strokeWidth={2}
                strokeColor={isTooFar ? colors.red : colors.black}
              />
            )}
          </MapViewContainer>
          <MapPin hint={isTooFar ? texts.OUT_SIDE_REGION : here} isWarning={isTooFar} />
          {!isWeb() && <MapTypeButton mapType={mapType} onChange={setMapType} />}
          {!isWeb() && isLocationGranted && !review && (
            <CurrentLocationButton onPress={moves.goToDevice} />
          )}
        </View>
        {review && (
          <ReversLookupAddressText
            addresses={review}
            isTypedChosen={isTypedChosen}
            onChoose={moves.chooseAddress}
            onEdit={editSuggested}
          />
        )}
      </Card>
    </ModalWrapper>
  );
}

interface FooterButtonProps {
  readonly title: string;
  readonly isPlain?: boolean;
  readonly disabled?: boolean;
  readonly onPress: () => void;
}

/**
 * Styles are applied in order, so the plain look overrides the filled one, and the faded look of a
 * disabled button lies over either.
 */
function FooterButton({ title, isPlain, disabled, onPress }: FooterButtonProps) {
  const styles = useStyles();
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id={VIEW_ID.CONFIRM_BUTTON}
      disabled={disabled}
      activeOpacity={0.8}
      style={[styles.button, isPlain && styles.plain, disabled && styles.disabled]}
      onPress={onPress}
    >
      <K3VText
        screenName={SCREEN}
        id={VIEW_ID.CONFIRM}
        style={[styles.title, isPlain && styles.plainTitle]}
      >
        {title}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * The map has no height of its own: it starts from zero and grows into what its container leaves.
 * The footer's buttons have equal flex, so two share the row evenly and a single one fills it.
 */
const useStyles = makeStyles((colors) => ({
  fill: { flex: 1 },
  map: { flexGrow: 1, flexBasis: 0 },
  footer: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.primaryColor,
  },
  plain: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.borderColor },
  disabled: { opacity: 0.5 },
  title: {
    ...typography('SEMI_BOLD', 16),
    color: colors.buttonTextColor,
    textTransform: 'uppercase',
  },
  plainTitle: { color: colors.black },
}));
