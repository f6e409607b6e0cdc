/*
 * Fills the space above the first card, which scrolls with the list while the real header floats
 * over it. Depending on the listing this is the map, a plain spacer, or the banner with cuisines,
 * orders and recommendations. The banner and the spacer both use the measured header height, so
 * that what follows starts below the header.
 */
import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VImageBackground } from '#/K3VBaseModule/UI/CustomUI/K3VImageBackground/K3VImageBackground';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { DynamicImageComponent } from '#/YumviaApp/HomeModule/Components/DynamicImageComponent';
import { selectLocationHeaderConfig } from '../../Components/Header/useHeaderColors';
import { lookOf } from '../../TakeawayListSelectors';
import { CuisineStrip } from './CuisineStrip';
import { ListOrders } from './ListOrders';
import { bannerSlide } from './listMotion';
import { type ListRoute, selectHasTakeaways, selectShownList } from './listRoute';
import { Recommendations } from './Recommendations';

interface ListTopProps {
  readonly route: ListRoute;
  readonly isSimple: boolean;
  readonly isSearchFirst: boolean;
  readonly showSearch: boolean;
  readonly isSearching: boolean;
  /** Of the header that floats over the list. */
  readonly headerHeight: number;
  /** Stands in place of all else. */
  readonly map?: ReactNode;
}

/**
 * Used until the header has been measured, so the banner's content doesn't start beneath it.
 */
const UNMEASURED_HEIGHT = 150;
/**
 * Made once from the shared bannerSlide value: at 0 the banner sits 200 above its place, at 0.5 it
 * is 100 above, and at 1 it is in place.
 */
const slideIn = {
  transform: [
    { translateY: bannerSlide.interpolate({ inputRange: [0, 1], outputRange: [-200, 0] }) },
  ],
};

function HeaderBanner({ headerHeight }: { readonly headerHeight: number }) {
  const look = useAppSelector(selectLocationHeaderConfig);
  const picture = look?.headerBackgroundImage;
  // The height starts as 0, not undefined, so this needs || to fall back; ?? would keep the 0.
  const underHeader = headerHeight || UNMEASURED_HEIGHT;
  return (
    <Animated.View style={slideIn}>
      <K3VImageBackground
        source={picture ? { uri: picture } : null}
        style={[{ paddingTop: underHeader }, look?.dynamicHeaderViewStyle]}
      >
        {look?.bannerUrl ? (
          <DynamicImageComponent
            imageUrl={look.bannerUrl}
            customImageStyle={look.customImageStyle}
            customImageViewStyle={look.customImageViewStyle}
            {...look.dynamicImageComponentProps}
          />
        ) : null}
      </K3VImageBackground>
    </Animated.View>
  );
}

/** What scrolls away above the first card. */
export function ListTop({
  route,
  isSimple,
  isSearching,
  headerHeight,
  map,
  ...props
}: ListTopProps) {
  const modes = useScreenModes();
  const headerColor = useAppSelector(
    (state) => selectLocationHeaderConfig(state)?.dynamicHeaderViewStyle?.backgroundColor,
  );
  // While the next place loads, the cuisines are still those of the last one.
  const hasTakeaways = useAppSelector(
    (state) =>
      lookOf(selectShownList(state, route)) !== 'loading' && selectHasTakeaways(state, route),
  );

  // Without takeaways the map gives way to the branches below.
  if (map && hasTakeaways) return map;
  // Leaves out the extras while the search is shown, while there are no takeaways or they still
  // load, and with search first.
  const isBare = props.showSearch || !hasTakeaways || props.isSearchFirst;
  if (isSimple)
    return (
      <>
        {/* Level with the map beside the cards. */}
        {isLandscapeMode(modes) && <View style={{ height: 28 }} />}
        {!isBare && <ListOrders />}
      </>
    );
  // Keeps the cards clear of the floating header. The header's colour is painted behind it just
  // when there are takeaways.
  if (isBare) {
    const backgroundColor = hasTakeaways ? headerColor : undefined;
    return <View style={{ height: headerHeight, backgroundColor }} />;
  }
  // The other layouts draw no banner, and so reserve no header height here.
  const hasBanner = modes.isSmallScreenMode || modes.isTabletPortraitMode;
  return (
    <>
      {hasBanner && <HeaderBanner headerHeight={headerHeight} />}
      {!isLandscapeMode(modes) && !isSearching && <CuisineStrip route={route} />}
      <ListOrders />
      <Recommendations isSearching={isSearching} />
    </>
  );
}
