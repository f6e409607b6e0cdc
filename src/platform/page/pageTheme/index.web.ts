/**
 * Reads a custom property of the root element, trimmed because its value may keep spaces.
 */
export const isDarkPage = () =>
  getComputedStyle(document.documentElement).getPropertyValue('--darkTheme').trim() === 'true';
