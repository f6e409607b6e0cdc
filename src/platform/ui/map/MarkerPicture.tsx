/*
 * Chooses a marker's picture in a fixed order: inline SVG, then the image at `url`, then a pin
 * built from plain views in the marker's colour. An image that fails to load stores its address in
 * state, and the next drawing falls through to the pin.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { reachable } from '../../network/reachable';
import { Vector } from '../vector';
import type { MarkerIcon } from './types';

/** A square with three round corners, stood on the fourth, is this much higher than wide. */
const PIN_HEIGHT = (1 + Math.SQRT2) / 2;

export function MarkerPicture({ svg, url, width, height, color }: MarkerIcon) {
  const [failedUrl, setFailedUrl] = useState<string>();
  if (svg) return <Vector svg={svg} width={width} height={height} />;
  // The failed address is kept, not a flag, so a different `url` is tried afresh.
  if (url && url !== failedUrl) {
    return (
      <Image
        source={{ uri: reachable(url) }}
        resizeMode="contain"
        style={{ width, height }}
        onError={() => setFailedUrl(url)}
      />
    );
  }
  // For 30 by 40 the size is min(30, 40 / 1.207) = 30. The turned corner hangs 30 * 0.207, about
  // 6, below the square, and the margin keeps that room.
  const size = Math.min(width, height / PIN_HEIGHT);
  const head = { width: size, height: size, marginBottom: size * (PIN_HEIGHT - 1) };
  return (
    <View style={[styles.box, { width, height }]}>
      <View style={[styles.pin, head, { backgroundColor: color }]}>
        <View style={styles.eye} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'flex-end' },
  pin: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: '50%',
    borderBottomRightRadius: 2,
    boxShadow: '2px 2px 5px rgba(0, 0, 0, 0.3)',
    transform: [{ rotate: '45deg' }],
  },
  eye: { width: '38%', height: '38%', borderRadius: '50%', backgroundColor: '#fff' },
});
