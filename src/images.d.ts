/**
 * Types imported pictures as image sources that React Native components accept.
 */
declare module '*.png' {
  const source: import('react-native').ImageRequireSource;
  export default source;
}

declare module '*.jpg' {
  const source: import('react-native').ImageRequireSource;
  export default source;
}
