import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Whether a row with these words, drawn in full, is wider than its room. */
export function useTightRow(words: string) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const [full, setFull] = useState({ words, width: 0 });
  const isTight = full.words === words && full.width > Math.ceil(room);
  return {
    isTight,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
    onContentSizeChange(width: number) {
      if (!isTight) setFull({ words, width });
    },
  };
}
