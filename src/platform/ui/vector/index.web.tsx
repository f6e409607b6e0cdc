/*
 * Shows SVG text as an image whose address holds the whole drawing.
 */
import { Image } from 'react-native';
import type { VectorProps } from './types';

/** A browser draws SVG by itself. */
export function Vector({ svg, width, height, 'aria-label': label }: VectorProps) {
  // Encoded, since a bare "#", as in a colour, would end the address there.
  return (
    <Image
      source={{ uri: `data:image/svg+xml,${encodeURIComponent(svg)}` }}
      style={{ width, height }}
      aria-label={label}
      aria-hidden={!label}
    />
  );
}
