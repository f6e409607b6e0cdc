import type { TextProps } from 'react-native';

/** Whether a text reports how it was broken into lines, by `onTextLayout`. */
export const tellsTextLines = true;

/** For a text that shall tell in how many lines it lies, each time that it is laid out. */
export const countLines = (
  onCount: (lines: number) => void,
  _lineHeight: number,
): Pick<TextProps, 'onTextLayout' | 'onLayout'> => ({
  onTextLayout: ({ nativeEvent }) => onCount(nativeEvent.lines.length),
});
