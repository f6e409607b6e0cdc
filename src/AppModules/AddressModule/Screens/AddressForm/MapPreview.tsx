/*
 * Shows a small, motionless map with a pin under a single large button. The map ignores touches
 * and is hidden from screen readers, so the button on top takes each press and carries the label.
 * The picture is memoized apart from the button, which spares the map when only the handler
 * changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import type { Coordinate } from '#/platform/ui/map/types';
import { MapViewContainer } from '#/YumviaApp/TakeawayListModule/Components/Map/MapViewContainer';
import { MAP_DELTA_VALUES, MAP_TYPE } from '../../AddressConstants';
import { SCREEN_NAME, VIEW_ID } from '../../AddressViewConstants';
import { MapPin } from '../../Components/MapPin';

const SCREEN = SCREEN_NAME.ADD_ADDRESS;

/**
 * Memo compares latitude and longitude as plain numbers. MapPreview builds a new centre object on
 * each render, but spreads it into these two props, so an unmoved address doesn't redraw the map.
 */
const StillMap = memo(function StillMap({ latitude, longitude }: Coordinate) {
  const styles = useStyles();
  const texts = useTexts();
  const { deltaLat: latitudeDelta, deltaLng: longitudeDelta } = MAP_DELTA_VALUES;
  // Goes in both as the initial region and as the current one, so the map follows when the address
  // moves.
  const region = { latitude, longitude, latitudeDelta, longitudeDelta };
  return (
    <View aria-hidden style={styles.picture}>
      <MapViewContainer
        style={StyleSheet.absoluteFill}
        initialRegion={region}
        region={region}
        mapType={MAP_TYPE.STANDARD}
        isStill
        showsUserLocation
      />
      <MapPin hint={texts.YOU_ARE_HERE} />
    </View>
  );
});

/** Shows where the address lies, and leads to the pin screen. */
export function MapPreview({ onPress, ...centre }: Coordinate & { readonly onPress: () => void }) {
  // The handler is split off from the coordinates and stays out of StillMap; passing it on would
  // defeat the memo whenever a parent creates it anew.
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View style={styles.frame}>
      <StillMap {...centre} />
      <K3VTouchableOpacity
        aria-label={texts.EDIT_PIN_ON_MAP}
        style={styles.cover}
        onPress={onPress}
      >
        <K3VView screenName={SCREEN} id={VIEW_ID.EDIT_VIEW} style={styles.badge}>
          <K3VText screenName={SCREEN} id={VIEW_ID.EDIT_VIEW_TEXT} style={styles.badgeText}>
            {texts.ADDRESS_EDIT}
          </K3VText>
        </K3VView>
      </K3VTouchableOpacity>
    </View>
  );
}

/**
 * The cover must fill the frame and come after the picture to receive touches across the full 150
 * points of height. The picture clips the map to its rounded corners.
 */
const useStyles = makeStyles((colors) => ({
  frame: { height: 150, marginBottom: 12 },
  cover: { ...StyleSheet.absoluteFill, borderRadius: 8 },
  picture: { flex: 1, borderRadius: 8, overflow: 'hidden', pointerEvents: 'none' },
  badge: {
    position: 'absolute',
    top: 10,
    right: 10,
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.3)',
  },
  badgeText: { ...typography('SEMI_BOLD', 13), color: colors.textMain },
}));
