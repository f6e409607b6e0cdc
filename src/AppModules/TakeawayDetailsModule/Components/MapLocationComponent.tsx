/*
 * Shows a takeaway's address, telephone and map in one card, and leads from there to a map or a
 * call. The address and the map share one press handler, so both open the same place. What that
 * handler opens and how the map is drawn depend on the platform: a site has a still picture and a
 * search by address, an app a live map and the coordinates. The telephone and the map drop out on
 * their own when their data is missing, while the address line stays.
 */
import { View } from 'react-native';
import { dialTakeaway } from '#/AppModules/OrderManagementModule/Utils/dialTakeaway';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { MAP_PICTURES } from '#/K3VBaseModule/Images/MapPictures';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isNonEmptyString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { getFormattedTAPhoneNumber } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { settings } from '#/platform/build/settings';
import type { Coordinate } from '#/platform/ui/map/types';
import { Vector } from '#/platform/ui/vector';
import { MapViewContainer } from '#/YumviaApp/TakeawayListModule/Components/Map/MapViewContainer';
import { VIEW_ID } from '../TakeawayDetailsConstants';

import { mapSearchAddress } from '../Utils/mapSearchAddress';
import { showMap } from '../Utils/showMap';
import { BlockHeading } from './BlockHeading';
import { MapContainerComponent } from './MapContainerComponent';

interface MapLocationComponentProps {
  readonly screenName: string;
  /** Without both there is no map. */
  readonly lat?: number;
  /**
   * Checked together with lat: one without the other counts as no place at all.
   */
  readonly long?: number;
  readonly address: string;
  /**
   * As stored; PhoneLine formats it with the two values below. An empty or missing one leaves out
   * the line.
   */
  readonly storeConfigPhone?: string;
  readonly countryIso?: string;
  readonly isInternationalFormat?: boolean;
  /**
   * Gives the site its search address and picture, and the live map the name on its pin.
   */
  readonly storeConfigResponse?: StoreConfiguration | null;
}

/**
 * In degrees. One degree of latitude is about 111 km, so 0.005 shows some 555 m from top to
 * bottom.
 */
const SPAN = { latitudeDelta: 0.005, longitudeDelta: 0.005 };
/**
 * Equal to the size that MapContainerComponent gives its pin on a phone, so the drawn child fills
 * the same space.
 */
const PIN_HEIGHT = 45;

/** Where the takeaway is, and its telephone. */
export function MapLocationComponent(props: MapLocationComponentProps) {
  const { screenName, lat, long, address, storeConfigResponse: store } = props;
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  // Compared with undefined and not tested for truth, because 0 is a real coordinate: a takeaway
  // on the equator or the prime meridian keeps its map.
  const place =
    lat === undefined || long === undefined ? undefined : { latitude: lat, longitude: long };

  // The press is logged first, whatever follows. A site searches by the store's address and so can
  // open a map without coordinates; an app needs them, and without them nothing opens.
  function showPlace() {
    logEvent(ANALYTICS_SCREENS.INFO, ANALYTICS_EVENTS.LOCATION);
    if (isWeb()) void openLink(mapSearchAddress(store));
    else if (place) void showMap(place.latitude, place.longitude);
  }
  // The site's picture also waits for the coordinates, although it isn't drawn from them, so both
  // platforms show or leave out the map under the same condition.
  return (
    <View>
      <BlockHeading
        icon={FONT_ICON.MAP_STOKE}
        title={texts.LOCATION}
        screenName={screenName}
        id={VIEW_ID.MAP_LOCATION_TEXT}
      />
      <View style={styles.card}>
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.MAP_ADDRESS}
          role="link"
          style={styles.line}
          onPress={showPlace}
        >
          <K3VText
            screenName={screenName}
            id={VIEW_ID.MAP_ADDRESS}
            role="heading"
            aria-level={3}
            style={[styles.address, isWide && styles.wideAddress]}
          >
            {address}
          </K3VText>
        </K3VTouchableOpacity>
        <PhoneLine {...props} />
        {place &&
          (isWeb() ? (
            <K3VTouchableOpacity role="link" aria-label={texts.MAP_VIEW} onPress={showPlace}>
              <MapPicture address={store?.map_image_url} />
            </K3VTouchableOpacity>
          ) : (
            <LiveMap place={place} name={store?.name} onPress={showPlace} />
          ))}
      </View>
    </View>
  );
}

function PhoneLine(props: MapLocationComponentProps) {
  const { screenName, storeConfigPhone, countryIso, isInternationalFormat } = props;
  const styles = useStyles();
  if (!isNonEmptyString(storeConfigPhone)) return null;
  // The formatted number is used throughout: as the text, as the line's id and as the number
  // handed to dialTakeaway.
  const phone = getFormattedTAPhoneNumber(storeConfigPhone, countryIso, isInternationalFormat);
  function call() {
    logEvent(ANALYTICS_SCREENS.INFO, ANALYTICS_EVENTS.CALL_US);
    void dialTakeaway(phone);
  }
  return (
    <K3VTouchableOpacity nativeID={phone} role="link" style={styles.line} onPress={call}>
      <K3VText screenName={screenName} id={VIEW_ID.MAP_ADDRESS} style={styles.phone}>
        {phone}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/** A site shows a picture, drawn for the takeaway or for any. */
function MapPicture({ address }: { readonly address: string | undefined }) {
  const styles = useStyles();
  // The store's own picture comes first; without one, the general picture from the settings fills
  // the space, so the link around it isn't empty.
  const uri = isValidString(address) ? address : settings.links.takeawayMap;
  // Hidden from screen readers, as the link around it already carries a label.
  return <K3VFastImage source={{ uri }} accessible={false} style={styles.map} />;
}

interface LiveMapProps {
  readonly place: Coordinate;
  readonly name: string | undefined;
  readonly onPress: () => void;
}

/**
 * Drawn in apps only, which is why the pin can be given as a child: on a site
 * MapContainerComponent would leave it out.
 */
function LiveMap({ place, name, onPress }: LiveMapProps) {
  const styles = useStyles();
  const pin = MAP_PICTURES.HOME_MARKER;
  // The key holds the coordinates because initialRegion is only a starting point: new coordinates
  // make React mount a new map there and not keep the old view. The marker isn't given
  // toAllowPress and so takes no presses; the handler sits on the map itself.
  return (
    <MapViewContainer
      key={`${place.latitude},${place.longitude}`}
      style={styles.map}
      initialRegion={{ ...place, ...SPAN }}
      leavesWheel
      onPress={onPress}
    >
      <MapContainerComponent {...place} identifier="mk1" title={name} filePath={pin}>
        <Vector svg={pin} width={PIN_HEIGHT} height={PIN_HEIGHT} />
      </MapContainerComponent>
    </MapViewContainer>
  );
}

/**
 * The card cuts off what overflows, so the map follows its rounded corners. The map's height is
 * fixed at 160, which gives the picture and the live map the same room.
 */
const useStyles = makeStyles((colors) => ({
  card: { borderRadius: 10, backgroundColor: colors.white, overflow: 'hidden' },
  line: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  address: typography('REGULAR', 14, 22),
  wideAddress: typography('MEDIUM', 16, 24),
  phone: { ...typography('MEDIUM', 14), color: colors.blue },
  map: { width: '100%', height: 160 },
}));
