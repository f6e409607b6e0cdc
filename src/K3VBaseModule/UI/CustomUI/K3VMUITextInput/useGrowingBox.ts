import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';

/** Lets a box for several lines grow with its text. Only Android doesn't do so by itself. */
export function useGrowingBox(lowest = 0): Pick<TextInputProps, 'style' | 'onContentSizeChange'> {
  const [height, setHeight] = useState(lowest);
  if (!isAndroid()) return lowest > 0 ? { style: { minHeight: lowest } } : {};
  return {
    style: { minHeight: height },
    onContentSizeChange: ({ nativeEvent }) =>
      setHeight(Math.max(lowest, nativeEvent.contentSize.height)),
  };
}
