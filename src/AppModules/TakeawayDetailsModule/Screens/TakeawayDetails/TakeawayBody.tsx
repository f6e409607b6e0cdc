/*
 * Draws the information page of the takeaway held in the state, with one body for wide windows and
 * one for narrow. The blocks select their own data from the state, so the layouts decide only
 * order, placement and timing. `isWhole` splits the drawing in two: text comes in the first frame,
 * and the costlier blocks, or those whose data may still be another takeaway's, join once it turns
 * true. On the web the page also sets its meta tags and, when narrow, an order bar.
 */
import { memo, type ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VContainer } from '#/K3VBaseModule/UI/CustomUI/K3VContainer/K3VContainer';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { shouldShow } from '#/K3VBaseModule/Utils/Guards';
import { isWeb, isWebLargeScreenMode } from '#/K3VBaseModule/Utils/Platform';
import { isGroceryType } from '#/K3VBaseModule/Utils/Takeaways';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { useSiteBackground } from '#/Web/Page/useSiteBackground';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { TakeawayDetailHeader } from '../../Components/Header/TakeawayDetailHeader';
import { SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';
import { AboutText } from './AboutText';
import {
  CuisinesBlock,
  DescriptionBlock,
  HoursBlock,
  HygieneBlock,
  MapBlock,
  PhotosBlock,
} from './blocks';
import { OrderNowBar } from './OrderNowBar';

interface BodyProps {
  /** False for a first frame with what is read first. */
  readonly isWhole: boolean;
}

/** The takeaway that is held. */
export const TakeawayBody = memo(function TakeawayBody(props: BodyProps) {
  // As `memo` compares only `isWhole`, a redraw of the parent stops here; a new store
  // configuration still gets through by this selector.
  const store = useAppSelector(selectStoreConfigResponse);
  // `useIsWide` runs on each render, so its place inside the JSX keeps the order of hooks. The two
  // bodies are different component types: crossing the width limit unmounts one and mounts the
  // other, which loses the scroll position.
  return (
    <>
      <MetaTagsWeb
        page={isGroceryType(store?.businessType) ? 'grocery_store_info' : 'takeaway_details'}
        takeAwayName={store?.name}
        takeAwayTown={store?.town}
        location={store?.city}
        postcode={store?.postcode}
      />
      {useIsWide() ? <WideBody {...props} /> : <NarrowBody {...props} />}
    </>
  );
});

/**
 * The columns are built once and then put into one of two frames, native or web, so a change to
 * them reaches both.
 */
function WideBody({ isWhole }: BodyProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const store = useAppSelector(selectStoreConfigResponse);
  const backgroundImage = useSiteBackground();
  const isLarge = isWebLargeScreenMode(useScreenModes());
  const header = <TakeawayDetailHeader storeConfigResponse={store} />;
  // Both column views are drawn even while `isWhole` is false. The side one is then an empty panel
  // that holds its share of the width, so the text in the main one doesn't reflow when the rest
  // arrives.
  const columns = (
    <View style={styles.columns}>
      <View style={[styles.column, styles.main]}>
        <AboutText />
        <DescriptionBlock />
        {isWhole && (
          <>
            <MapBlock />
            <PhotosBlock screenWidth={width} />
          </>
        )}
      </View>
      <View style={[styles.column, styles.side]}>
        {isWhole && (
          <>
            <HygieneBlock />
            <CuisinesBlock />
            <HoursBlock />
          </>
        )}
      </View>
    </View>
  );
  // Here the header stands outside the scroll view and stays in place while the columns move; on
  // the web it is inside and scrolls away with them.
  if (!isWeb()) {
    return (
      <>
        {header}
        <ScrollView style={styles.tablet} contentContainerStyle={styles.tabletContent}>
          {columns}
        </ScrollView>
      </>
    );
  }
  return (
    <ScrollView style={styles.page}>
      <K3VWebContainer fullWidth>
        {header}
        <K3VContainer
          style={[styles.section, backgroundImage ? { backgroundImage } : null]}
          containerStyle={isLarge ? styles.container : styles.tightContainer}
        >
          {columns}
        </K3VContainer>
      </K3VWebContainer>
    </ScrollView>
  );
}

/**
 * Unlike the wide layout, this one shows the cuisines in the first frame already, as they come
 * with the store configuration. It has no header band of its own.
 */
function NarrowBody({ isWhole }: BodyProps) {
  const { width } = useWindowDimensions();
  // `Boolean` makes the result strictly true or false: with `&&` in JSX, a 0 would itself be
  // drawn, and React Native fails on text outside a `Text`.
  const hasCuisines = useAppSelector((state) =>
    Boolean(shouldShow(state.appConfiguratorState.show_cuisine_list)),
  );
  // This comes on top of the checks inside `HygieneBlock`, so here both must pass, while the wide
  // layout leaves it to the block.
  const hasHygiene = useAppSelector((state) =>
    Boolean(shouldShow(state.appConfiguratorState.show_hygine_rating_in_takeaway_list_filter)),
  );
  // The order bar is a sibling of the scroll view, not its child, so it stays in view however far
  // the page is scrolled.
  return (
    <>
      <NarrowPage>
        <AboutText />
        <DescriptionBlock />
        {hasCuisines && <CuisinesBlock />}
        {isWhole && (
          <>
            {hasHygiene && <HygieneBlock />}
            <HoursBlock />
            <MapBlock />
            <PhotosBlock screenWidth={width} />
          </>
        )}
      </NarrowPage>
      {isWeb() && <OrderNowBar />}
    </>
  );
}

function NarrowPage({ children }: { readonly children: ReactNode }) {
  const styles = useStyles();
  return (
    <ScrollView
      {...setTestId(SCREEN_NAME.INFORMATION, VIEW_ID.INFORMATION_BODY_SCROLLVIEW)}
      style={styles.page}
    >
      <K3VWebContainer fullWidth>
        <View style={styles.blocks}>{children}</View>
      </K3VWebContainer>
    </ScrollView>
  );
}

const GRID_GUTTER = 12;

/**
 * A basis of 0 keeps the content from setting the column widths. The grow factors add up to 1 and
 * so share out all free space: of 1000, the main column gets 670 and the side 330. In `blocks`, a
 * child that returns null leaves no view, so `gap` opens no hole for it.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  section: { flexGrow: 1, backgroundColor: colors.white },
  // In line with the band above, which stands in a grid.
  container: {
    maxWidth: theme.containerWidth,
    paddingHorizontal: theme.containerPadding + GRID_GUTTER,
  },
  tightContainer: { paddingHorizontal: theme.spacing.md },
  tablet: { flex: 1, backgroundColor: colors.white },
  tabletContent: { padding: 20 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  column: { flexBasis: 0, gap: 12, padding: 16, borderRadius: 10, backgroundColor: colors.grey },
  main: { flexGrow: 0.67 },
  side: { flexGrow: 0.33 },
  blocks: {
    flexGrow: 1,
    gap: 12,
    paddingHorizontal: 12,
    paddingTop: 8,
    paddingBottom: 24,
    backgroundColor: colors.grey,
  },
}));
