/** A browser doesn't tell how it broke a text into lines. */
export const tellsTextLines = false;
