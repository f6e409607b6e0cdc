/** Whether a text reports how it was broken into lines, by `onTextLayout`. */
export const tellsTextLines = true;
