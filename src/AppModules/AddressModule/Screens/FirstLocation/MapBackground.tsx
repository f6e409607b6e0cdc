/*
 * Fills its parent with a drawn street map in light or dark colours, sized to the window and
 * redrawn when the window or the theme changes.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import { Vector } from '#/platform/ui/vector';

/**
 * Map_bg takes its parameter type from this object, so a colour added here has to be added to DARK
 * as well.
 */
const LIGHT = { land: '#F1EEE8', park: '#DCEAD3', river: '#CFE3F0', street: '#FFFFFF' };
const DARK = { land: '#1B1D20', park: '#1C2820', river: '#1A2833', street: '#282B30' };

/** A town that is nowhere. It is drawn, since a picture would weigh on every start. */
const Map_bg = ({ land, park, river, street }: typeof LIGHT) => `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 800" preserveAspectRatio="xMidYMid slice">
  <path d="M0 0h400v800H0z" fill="${land}"/>
  <g transform="rotate(-14 200 400)" fill="none" stroke="${street}">
    <path d="M250 130h150v130H250zM-30 520h130v150H-30zM100 30h70v100h-70z" fill="${park}"/>
    <path d="M-99 30h600M-99 130h600M-99 195h349M100 330h400M-99 520h600M170 590h330M-99 670h600M-99 760h600M30-99v619M100 30v860M170-99v359M170 520v370M325 260v630M400-99v990" stroke-width="5"/>
    <path d="M-99 110C40 60 60 250-10 370S60 600 220 640s230 60 280 200" stroke="${river}" stroke-width="30"/>
    <path d="M-99 260h600M250-99v990M-99 430C60 430 160 400 250 260" stroke-width="12"/>
  </g>
</svg>`;

/**
 * The drawing is 400 by 800 and "slice" makes it cover the window: at 800 by 800 it is scaled by 2
 * to 800 by 1600, and 400 is cut off at the top and at the bottom. Streets run past the drawing's
 * edges so that the turn of 14 degrees leaves no bare corners.
 */
export function MapBackground() {
  const { width, height } = useWindowDimensions();
  return (
    <View style={StyleSheet.absoluteFill}>
      <Vector svg={Map_bg(useIsDark() ? DARK : LIGHT).trim()} width={width} height={height} />
    </View>
  );
}
