import { useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';
import type { GalleryEntry } from '../../TakeawayDetailsModels';

const screenName = SCREEN_NAME.IMAGE_MODAL_VIEW;

interface PagerProps {
  readonly images: readonly GalleryEntry[];
  /** Where it opens. */
  readonly index: number;
}

interface FullScreenImageModalViewProps extends PagerProps {
  readonly imageModalVisible: boolean;
  readonly onRequestClose: () => void;
}

/** A browser doesn't tell when a list stops. */
const REST_TIME = 100;
const WIDE_SHARE = 0.6;
const HIGHEST_SHARE = 0.75;

interface ArrowsProps {
  readonly position: number;
  readonly count: number;
  readonly move: (step: 1 | -1) => void;
}

function Arrows({ position, count, move }: ArrowsProps) {
  const texts = useTexts();
  const arrow = { screenName, type: 'icon', size: 'md', color: 'default' } as const;
  return (
    <View style={styles.arrows}>
      {position > 0 ? (
        <Button
          {...arrow}
          id={VIEW_ID.GALLERY_MODAL_LEFT_ARROW}
          icon={FONT_ICON.LEFT_ARROW}
          onPress={() => move(-1)}
        >
          {texts.BACK}
        </Button>
      ) : (
        <View />
      )}
      {position < count - 1 ? (
        <Button
          {...arrow}
          id={VIEW_ID.GALLERY_MODAL_RIGHT_ARROW}
          icon={FONT_ICON.ARROW_RIGHT}
          onPress={() => move(1)}
        >
          {texts.NEXT}
        </Button>
      ) : (
        <View />
      )}
    </View>
  );
}

function Pager({ images, index }: PagerProps) {
  const texts = useTexts();
  const isWide = useIsWide();
  const { isLargeScreenMode } = useScreenModes();
  const window = useWindowDimensions();
  const width = window.width * (isWide ? WIDE_SHARE : 1);
  // In a low window the buttons still need their room.
  const height = Math.min(width / (isLargeScreenMode ? 1.6 : 1), window.height * HIGHEST_SHARE);
  const [position, setPosition] = useState(index);
  const list = useRef<FlatList<GalleryEntry>>(null);
  const rest = useTimer();

  // A swipe moves on too. On the way of an arrow's press the position is that of its goal.
  const follow = (offset: number) =>
    rest.start(REST_TIME, () => setPosition(Math.round(offset / width)));
  function move(step: 1 | -1) {
    rest.stop();
    setPosition(position + step);
    list.current?.scrollToOffset({
      offset: (position + step) * width,
      animated: !prefersReducedMotion(),
    });
  }
  return (
    <>
      <FlatList
        // In a window of another width every picture has another place.
        key={width}
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={images}
        initialScrollIndex={position}
        getItemLayout={(_, at) => ({ length: width, offset: width * at, index: at })}
        keyExtractor={(_, at) => String(at)}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        style={[styles.list, { width }]}
        contentContainerStyle={styles.pages}
        renderItem={({ item, index: at }) => (
          <K3VImage
            screenName={screenName}
            id={VIEW_ID.SHOW_MODAL_IMAGE}
            source={item.image}
            resizeMode="contain"
            alt={`${texts.GALLERY} ${at + 1}/${images.length}`}
            style={[styles.picture, { width, height }]}
          />
        )}
      />
      {(isWide || isWeb()) && <Arrows position={position} count={images.length} move={move} />}
    </>
  );
}

/** All photos of a takeaway over the whole screen, one at a time. */
export function FullScreenImageModalView({
  images,
  index,
  imageModalVisible,
  onRequestClose,
}: FullScreenImageModalViewProps) {
  const texts = useTexts();
  const isWide = useIsWide();
  const insets = useSafeAreaInsets();
  return (
    <K3VModalWrapper
      visible={imageModalVisible}
      animationType="fade"
      transparent
      onRequestClose={onRequestClose}
      onBackdropPress={onRequestClose}
      aria-label={texts.GALLERY}
      style={[styles.frame, { paddingTop: insets.top, paddingBottom: insets.bottom }]}
    >
      <View style={isWide ? styles.widePanel : styles.panel}>
        <View style={[styles.close, !isWide && styles.atTop]}>
          <Button
            screenName={screenName}
            id={VIEW_ID.DELETE_POPUP_MODAL_CLOSE_ICON}
            type="icon"
            size="md"
            color="default"
            icon={FONT_ICON.CLOSE}
            onPress={onRequestClose}
          >
            {texts.CLOSE}
          </Button>
        </View>
        <Pager images={images} index={index} />
      </View>
    </K3VModalWrapper>
  );
}

const styles = StyleSheet.create({
  frame: { margin: 0, alignItems: 'center' },
  panel: { flex: 1, width: '100%', justifyContent: 'center', pointerEvents: 'box-none' },
  widePanel: { width: `${WIDE_SHARE * 100}%` },
  close: { alignItems: 'flex-end', padding: 16, zIndex: 1 },
  atTop: { position: 'absolute', top: 0, right: 0 },
  list: { flexGrow: 0 },
  pages: { alignItems: 'center' },
  // The picture's own place while it loads would be a box in the middle of the dark.
  picture: { backgroundColor: 'transparent' },
  arrows: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    paddingHorizontal: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
});
