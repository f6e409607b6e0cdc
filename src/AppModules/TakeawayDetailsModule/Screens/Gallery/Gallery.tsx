/*
 * Shows the photos of the takeaway named by the route as a grid, with a full-screen view of the
 * one pressed. Gallery settles whether the takeaway is missing, failed or found, GalleryPage sets
 * up the page around it, and Photos asks for the images and reads them back from the takeaway
 * details state. Photos is mounted only once the takeaway is found, so no images are asked for
 * before that.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Grid } from '#/K3VBaseModule/UI/CustomUI/Grid/Grid';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Page } from '#/K3VBaseModule/UI/CustomUI/Page/Page';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { Section } from '#/K3VBaseModule/UI/CustomUI/Section/Section';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import NotFoundScreen from '#/Navigation/NotFound/NotFoundScreen';
import { FlatListGrid } from '../../Components/FlatListGrid';
import { FullScreenImageModalView } from '../../Components/Gallery/FullScreenImageModalView';
import { TakeawayDetailHeader } from '../../Components/Header/TakeawayDetailHeader';
import { getTakeawayImageListAction } from '../../TakeawayDetailsActions';
import { SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';
import type { GalleryEntry } from '../../TakeawayDetailsModels';
import { useRouteTakeaway } from '../useRouteTakeaway';
import { GridLoader } from './GridLoader';

const screenName = SCREEN_NAME.GALLERY_MODAL_VIEW;
/** Of the window, for what stands in place of the photos. */
const VIEW_SHARE = 0.7;

/** All photos of one takeaway. */
export default function Gallery({ navigation, route }: ScreenProps<'gallery'>) {
  const { look, isAsked, retry } = useRouteTakeaway(route);
  if (look === 'missing')
    return <NotFoundScreen isFromMenuScreen navigation={navigation} route={route} />;
  if (look === 'failed') return <FailedView onRetry={retry} />;
  // Being found is not enough: until isAsked is true as well, the page shows its loader.
  return <GalleryPage isFound={isAsked && look === 'found'} />;
}

function GalleryPage({ isFound }: { readonly isFound: boolean }) {
  const isWide = useIsWide();
  const { height } = useWindowDimensions();
  const held = useAppSelector(selectStoreConfigResponse);
  // What the state holds is passed on only when the route's takeaway is found. Until then the
  // header and the scroll key get undefined.
  const store = isFound ? held : undefined;
  // The key follows the takeaway's id, so a change of id remounts the whole scroll view, Photos
  // and its opened photo included.
  return (
    // A page that changes its takeaway begins at its top.
    <ScrollView key={store?.id} style={{ flex: 1 }} contentContainerStyle={{ flexGrow: 1 }}>
      {isWide && <TakeawayDetailHeader storeConfigResponse={store} />}
      <Page showFooter={isWeb()}>
        <Section minHeight={height}>
          <Grid>
            <Grid.Column size={12}>
              {isFound ? <Photos storeId={store?.id} /> : <GridLoader />}
            </Grid.Column>
          </Grid>
        </Section>
      </Page>
    </ScrollView>
  );
}

/**
 * Photos already in the state win over the progress of a load: while there are some the grid
 * stays, even if a new load is running or has failed.
 */
function Photos({ storeId }: { readonly storeId: LooseNumber | undefined }) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const { height } = useWindowDimensions();
  const { isSmallScreenMode } = useScreenModes();
  const { images, imagesLoad } = useAppSelector((state) => state.takeawayDetailsState);
  // Index of the photo shown full screen, undefined when none is. The first photo has index 0, so
  // this must be compared with undefined and not tested for truth.
  const [opened, setOpened] = useState<number>();

  // As an effect event it sees the latest storeId and dispatch without being a dependency, so the
  // effect below runs on mount and when storeId changes. An id that does not pass the guard asks
  // for nothing.
  const load = useEffectEvent(() => {
    if (isValidElement(storeId)) dispatch(getTakeawayImageListAction(storeId));
  });
  // Before the page is painted, or it would first say that there are none.
  useLayoutEffect(() => load(), [storeId]);

  if (images.length === 0) {
    // Loading is tested before the other outcomes, so "no photos" is said only when the list is
    // empty and the load is neither running nor failed.
    if (imagesLoad === 'loading') return <GridLoader />;
    // Either view gets at least 0.7 of the window's height: 560 in a window 800 high.
    return (
      <View style={{ minHeight: height * VIEW_SHARE }}>
        {imagesLoad === 'failed' ? (
          <FailedView onRetry={() => load()} />
        ) : (
          <EmptyView icon={FONT_ICON.IMAGE} title={texts.NO_PHOTOS} />
        )}
      </View>
    );
  }
  // The label counts from one while opened keeps the index from zero: the third of 12 photos is
  // labelled 3/12 and opens index 2. Closing sets undefined, which unmounts the full-screen view.
  return (
    <>
      <FlatListGrid
        data={images}
        gutter="sm"
        numColumns={isSmallScreenMode ? 3 : 4}
        style={{ padding: 16 }}
        renderItem={({ item, index }) => (
          <Photo
            entry={item}
            label={`${texts.GALLERY} ${index + 1}/${images.length}`}
            onPress={() => setOpened(index)}
          />
        )}
      />
      {opened !== undefined && (
        <FullScreenImageModalView
          images={images}
          index={opened}
          imageModalVisible
          onRequestClose={() => setOpened(undefined)}
        />
      )}
    </>
  );
}

interface PhotoProps {
  readonly entry: GalleryEntry;
  readonly label: string;
  readonly onPress: () => void;
}

/**
 * The label sits on the touchable and the image is kept out of accessibility, so a screen reader
 * meets one element per photo. The aspect ratio of 1 derives the height from the width, which
 * keeps the tiles square before an image has loaded.
 */
function Photo({ entry, label, onPress }: PhotoProps) {
  return (
    <Card color="grey" p="none" mb="md">
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.SHOW_IMAGE_GALLERY_MODEL_CLICK}
        aria-label={label}
        onPress={onPress}
      >
        <K3VFastImage
          screenName={screenName}
          id={VIEW_ID.SHOW_MODAL_GALLERY_IMAGE}
          source={{ uri: entry.image }}
          accessible={false}
          style={{ width: '100%', aspectRatio: 1 }}
        />
      </K3VTouchableOpacity>
    </Card>
  );
}
