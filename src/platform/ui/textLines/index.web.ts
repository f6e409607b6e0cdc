import type { TextProps } from 'react-native';

/** A browser doesn't tell how it broke a text into lines. */
export const tellsTextLines = false;

/** Each line is as high as the text's style says. */
export const countLines = (
  onCount: (lines: number) => void,
  lineHeight: number,
): Pick<TextProps, 'onTextLayout' | 'onLayout'> => ({
  onLayout: ({ nativeEvent }) => onCount(Math.round(nativeEvent.layout.height / lineHeight)),
});
