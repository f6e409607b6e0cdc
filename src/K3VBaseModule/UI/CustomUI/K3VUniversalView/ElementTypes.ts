/** The kinds of scrolling container that `K3VUniversalView` draws. */
export const ELEMENT_TYPE = {
  ANIMATED_FLATLIST: 'Animated.flatlist',
  SECTION_LIST: 'SectionList',
  SECTION_FLATLIST: 'SectionFlatList',
  SCROLL_VIEW: 'ScrollView',
} as const;
