/*
 * Draws SVG text through react-native-svg, inside a View that holds the size and the label.
 */
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { VectorProps } from './types';

export function Vector({ svg, width, height, 'aria-label': label }: VectorProps) {
  // An empty label counts as none, and hides the drawing from screen readers.
  return (
    <View
      aria-label={label}
      aria-hidden={!label}
      role={label ? 'img' : undefined}
      style={{ width, height }}
    >
      <SvgXml xml={svg} width={width} height={height} />
    </View>
  );
}
