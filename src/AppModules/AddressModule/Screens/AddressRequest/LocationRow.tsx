/*
 * Draws one pressable row in one of three looks and tells its caller whether the new address may
 * start from the known location. The look depends on whether the delivery address has a valid id,
 * whether the store yields a location text, and whether this is the customer app off the web. In
 * AddressRequestPopup the reported flag goes on to addressToStartFrom, which helps to decide
 * between form and search.
 */
import { View } from 'react-native';
import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { VIEW_ID } from '../../AddressViewConstants';
import { isCustomerPhone, selectLocationText } from './knownLocation';

const SCREEN = SCREEN_OPTIONS.BASKET_LOCATION_REQUEST_MODAL.route_name;

/** Offers a new address: at the place where the customer seems to be, if that is known. */
export function LocationRow({ onPress }: { readonly onPress: (withLocation: boolean) => void }) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const location = useAppSelector(selectLocationText);
  const hasSavedAddress = useAppSelector((state) =>
    isValidElement(selectDeliveryAddress(state)?.id),
  );
  // With this flag the text may be no more than the selected postcode. The row still shows it, but
  // reports false, so that addressToStartFrom does not extract an address from the location's
  // components; a location with a place_id can still be used as it is.
  const isBarePostcode = useAppSelector(
    (state) => state.takeawayListReducer.isMissingGoogleListingPostcode,
  );
  // Without a saved address, the customer app on a phone gets the outlined button, with or without
  // a location; elsewhere a location gives the place with a filled button, and no location gives
  // the plain link. A saved address gives the plain link everywhere.
  const isPlain = hasSavedAddress || (!location && !isCustomerPhone());
  // Excludes isPlain, so exactly one of the three blocks below is drawn.
  const showsPlace = !isPlain && !isCustomerPhone();
  // The caller's style comes last, so its colour applies on top of the shared title style.
  const addAddress = (style: object) => (
    <K3VText screenName={SCREEN} id={VIEW_ID.ADD_ADDRESS_TEXT} style={[styles.title, style]}>
      {texts.ADD_ADDRESS}
    </K3VText>
  );

  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id="add_address_button"
      activeOpacity={0.5}
      onPress={() => onPress(showsPlace && !isBarePostcode)}
      style={styles.row}
    >
      {isPlain && (
        <>
          <K3VIcon name={FONT_ICON.ADD_CIRCLE} size={22} color={linkColor(colors)} />
          {addAddress(styles.link)}
        </>
      )}
      {showsPlace && (
        <>
          {!isWeb() && <K3VIcon name={FONT_ICON.MAP_FILL} size={22} color={brandText(colors)} />}
          <K3VText screenName={SCREEN} id="description" numberOfLines={2} style={styles.place}>
            {location}
          </K3VText>
          <View style={[styles.box, styles.filled]}>{addAddress(styles.onFilled)}</View>
        </>
      )}
      {!isPlain && !showsPlace && (
        <View style={[styles.box, styles.outlined]}>{addAddress(styles.onOutlined)}</View>
      )}
    </K3VTouchableOpacity>
  );
}

/**
 * Used by both the icon and the label of the plain link, so that their colours cannot drift apart.
 */
const linkColor = (colors: Palette) => legibleOn(colors.white, colors.blue);

/**
 * The outlined box stands alone and fills the row; the filled one keeps at least 30% beside the
 * place text, which takes the rest.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 16,
    marginVertical: 8,
  },
  title: { ...typography('BOLD', 14), textAlign: 'center' },
  link: { color: linkColor(colors) },
  place: { ...typography('REGULAR', 14, 20), flex: 1, color: colors.textMain },
  box: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 8 },
  filled: { minWidth: '30%', backgroundColor: colors.primaryColor },
  onFilled: { color: colors.buttonTextColor },
  outlined: { flex: 1, borderWidth: 1, borderColor: brandText(colors) },
  onOutlined: { color: brandText(colors) },
}));
