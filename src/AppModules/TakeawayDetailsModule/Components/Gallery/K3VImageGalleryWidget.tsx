import { useState } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VImageBackground } from '#/K3VBaseModule/UI/CustomUI/K3VImageBackground/K3VImageBackground';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';
import type { GalleryEntry } from '../../TakeawayDetailsModels';
import { BlockHeading } from '../BlockHeading';
import { FullScreenImageModalView } from './FullScreenImageModalView';
import { planStrip, thumbnailSize } from './thumbnails';

const screenName = SCREEN_NAME.IMAGE_GALLERY_EXPANDING_MODEL;

interface K3VImageGalleryWidgetProps {
  readonly data: readonly GalleryEntry[] | Missing;
  /** Whose page of photos opens; the app of a single takeaway needs none. */
  readonly storeConfigResponse?: StoreConfiguration | null;
  /** Of the page; without it the window's. */
  readonly screenWidth?: number;
  readonly takeAwayName?: string;
}

/** A strip of a takeaway's photos. They open over the whole screen, and the last leads to all. */
export function K3VImageGalleryWidget({
  data,
  storeConfigResponse,
  screenWidth,
  takeAwayName,
}: K3VImageGalleryWidgetProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const window = useWindowDimensions();
  const [opened, setOpened] = useState({ isOpen: false, index: 0 });
  if (!data?.length) return null;

  const { shown, tileAt, others, hasMore } = planStrip(data.length, isWide);
  const width = (isWeb() && screenWidth) || window.width;
  const size = thumbnailSize({ isSite: isWeb(), isWide, width });
  const square = { width: size, height: size };
  const place = routePlace(storeConfigResponse);
  const allPhotos = {
    to: { screen: 'gallery', params: place },
    action: () => handleNavigation('gallery', { isFromMenu: false, ...place }),
  } as const;

  const photos = data.slice(0, shown).map(({ image }, index) =>
    index === tileAt ? (
      <K3VLinkButton
        key={index}
        screenName={screenName}
        id={VIEW_ID.SHOW_IMAGE_GALLERY_MODEL_CLICK}
        {...allPhotos}
      >
        <K3VImageBackground source={{ uri: image }} style={[styles.photo, styles.tile, square]}>
          <View style={styles.shade}>
            <Text {...setTestId(screenName, VIEW_ID.BACKGROUND_IMAGE_TEXT)} style={styles.count}>
              {texts.GALLERY_IMAGE_COUNT}
              {others}
              {texts.GALLERY_BACKGROUND_IMAGE_STRING}
            </Text>
          </View>
        </K3VImageBackground>
      </K3VLinkButton>
    ) : (
      <K3VTouchableOpacity
        key={index}
        screenName={screenName}
        id={VIEW_ID.SHOW_IMAGE_MODEL_IMAGE_CLICK}
        aria-label={`${takeAwayName || texts.GALLERY} ${index + 1}/${data.length}`}
        onPress={() => setOpened({ isOpen: true, index })}
      >
        <K3VFastImage
          screenName={screenName}
          id={VIEW_ID.SHOW_GALLERY_IMAGE}
          source={{ uri: image }}
          accessible={false}
          style={[styles.photo, square]}
        />
      </K3VTouchableOpacity>
    ),
  );
  return (
    <View>
      <View style={styles.heading}>
        <BlockHeading
          icon={FONT_ICON.IMAGE}
          title={texts.GALLERY}
          screenName={screenName}
          id={VIEW_ID.GALLERY_TEXT}
        />
        {hasMore && (
          <Button variant="flat" color="info" size="sm" {...allPhotos}>
            {texts.VIEW_ALL}
          </Button>
        )}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={tileAt !== undefined && styles.box}
        contentContainerStyle={[styles.strip, tileAt !== undefined && styles.spread]}
      >
        {photos}
      </ScrollView>
      <FullScreenImageModalView
        images={data}
        index={opened.index}
        imageModalVisible={opened.isOpen}
        onRequestClose={() => setOpened({ ...opened, isOpen: false })}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: { backgroundColor: colors.white, borderRadius: 10 },
  strip: { flexGrow: 1, gap: 8, padding: 8 },
  spread: { justifyContent: 'space-evenly' },
  photo: { borderRadius: 8 },
  tile: { overflow: 'hidden' },
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.defaultOverlay,
  },
  count: { ...typography('MEDIUM', 11), color: colors.defaultWhite },
}));
