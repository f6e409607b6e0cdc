/*
 * Provides the controls that float over a map and the hook that tells whether the device's
 * position may be shown. The buttons hold no state: each reports a press through its callback, and
 * the map's kind comes in as a prop and goes back out as the new choice. Both are placed
 * absolutely, so the parent must be the area of the map.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isAndroid, isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { MapType } from '#/platform/ui/map/types';
import { MAP_TYPE } from '../../AddressConstants';
import { hasLocationPermission, isGPSLocationEnabled } from '../../Location/locationAccess';

/** A site asks for it here; a phone only looks whether it has it. */
export function useLocationPermission(): boolean {
  const [isGranted, setIsGranted] = useState(false);
  // Asked once per mount; a permission that changes later isn't noticed until the component mounts
  // again.
  useEffect(() => {
    const asking = isWeb() ? isGPSLocationEnabled() : hasLocationPermission();
    // Anything but a plain true counts as not granted, and a rejected promise leaves the state at
    // false without an unhandled error.
    asking.then(
      (answer) => setIsGranted(answer === true),
      () => {},
    );
  }, []);
  return isGranted;
}

export function CurrentLocationButton({ onPress }: { readonly onPress: () => void }) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VTouchableOpacity
      aria-label={texts.FETCH_YOUR_CURRENT_LOCATION}
      style={[styles.area, isAndroid() ? { top: 70 } : { bottom: 10 }]}
      onPress={onPress}
    >
      <View style={styles.disc}>
        <K3VIcon icon={FONT_ICON.GPS} size={24} />
      </View>
    </K3VTouchableOpacity>
  );
}

interface MapTypeButtonProps {
  readonly mapType: MapType;
  readonly onChange: (mapType: MapType) => void;
}

/**
 * Looked up by the value of the map type, so a further type would need its own colours here.
 */
const SKETCHES = {
  standard: { land: '#ece8df', water: '#a8d3f0', road: '#ffffff' },
  hybrid: { land: '#4b6341', water: '#27465c', road: '#c9c2ae' },
};

/** Shows a sketch of the other kind of map. */
export function MapTypeButton({ mapType, onChange }: MapTypeButtonProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isStandard = mapType === MAP_TYPE.STANDARD;
  // On a standard map the button wears the hybrid colours and the label for the satellite view,
  // and a press reports hybrid.
  const other = isStandard ? MAP_TYPE.HYBRID : MAP_TYPE.STANDARD;
  const { land, water, road } = SKETCHES[other];
  return (
    <K3VTouchableOpacity
      aria-label={isStandard ? texts.SATELLITE_VIEW : texts.MAP_VIEW}
      style={[styles.sketch, { backgroundColor: land }]}
      onPress={() => onChange(other)}
    >
      <View style={[styles.lake, { backgroundColor: water }]} />
      <View style={[styles.road, { backgroundColor: road }]} />
      <View style={[styles.road, styles.crossing, { backgroundColor: road }]} />
    </K3VTouchableOpacity>
  );
}

const SHADOW = '0 1px 5px rgba(0, 0, 0, 0.3)';

/**
 * The disc comes out round: 60 wide less 8 of padding on both sides leaves 44, and its radius is
 * 22. The second road takes its turn from `crossing`, which follows `road` in the style list: 72
 * degrees against -18 makes a right angle. The lake hangs over the corner and is cut off by the
 * sketch's hidden overflow.
 */
const useStyles = makeStyles((colors) => ({
  area: { position: 'absolute', right: 10, width: 60, height: 60, padding: 8, borderRadius: 30 },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.white,
    boxShadow: SHADOW,
  },
  sketch: {
    position: 'absolute',
    left: 16,
    bottom: 16,
    width: 52,
    height: 52,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colors.defaultWhite,
    overflow: 'hidden',
    boxShadow: SHADOW,
  },
  lake: { position: 'absolute', right: -12, bottom: -14, width: 34, height: 34, borderRadius: 17 },
  road: {
    position: 'absolute',
    top: 16,
    left: -12,
    width: 72,
    height: 4,
    transform: [{ rotate: '-18deg' }],
  },
  crossing: { top: 22, left: -20, transform: [{ rotate: '72deg' }] },
}));
