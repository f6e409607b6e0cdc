import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Vector } from '#/platform/ui/vector';

interface TornEdgeProps {
  /** Of the paper. */
  readonly color: string;
  /** How wide one tear is. */
  readonly size: number;
}

/** Ends a card as if it had been torn off; it hangs below the card that holds it. */
export function TornEdge({ color, size }: TornEdgeProps) {
  const [width, setWidth] = useState(0);
  const height = size / 2;
  // The last tear may be cut off.
  const tears = Array.from({ length: Math.ceil(width / size) }, (_, at) => {
    const left = at * size;
    return `M${left} 0H${left + size}L${left + height} ${height}Z`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><path fill="${color}" d="${tears.join('')}"/></svg>`;
  return (
    <View
      style={[styles.edge, { height, bottom: -height }]}
      onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}
    >
      {width > 0 && <Vector svg={svg} width={width} height={height} />}
    </View>
  );
}

const styles = StyleSheet.create({ edge: { position: 'absolute', left: 0, right: 0 } });
