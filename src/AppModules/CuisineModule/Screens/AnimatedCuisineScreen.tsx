/*
 * Shows up to fifteen cuisines as round pictures on a dark panel that slides up while its cells
 * fly in. The cuisines come sorted from the store, are cut into groups of three, and each cell
 * takes its motion from its place in the group. Pressing one clears the ticked cuisines, goes
 * back, and a moment later calls the list's own handler with the pressed name. That handler
 * arrives in the route params, which may be missing.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import noImage from '#/FranchiseApp/Images/no_image.png';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleGoBack, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VImageBackground } from '#/K3VBaseModule/UI/CustomUI/K3VImageBackground/K3VImageBackground';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_SIZE, MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { browserPage } from '#/platform/page/browserPage';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { Picture } from '#/platform/ui/picture';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { resetCuisines } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import type { CuisineRecord } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import {
  sortByCuisineCount,
  sortBySelectedCuisine,
} from '#/YumviaApp/TakeawayListModule/Utils/cuisineLists';
import cuisineBackground from '../Images/cuisine_bg.png';

const MOST_CUISINES = 15;
/**
 * The layout and the motion both rest on this number: two cells side by side, the third below
 * them. cellStyle has values for the first two only, so another group size needs changes there as
 * well.
 */
const GROUP = 3;
const PRESS_PAUSE_MS = 500;
const SLIDE_MS = 2000;
/**
 * The second cell sets out later but takes just as long, so the whole entrance ends after 600 +
 * 2000 = 2600 ms.
 */
const SECOND_DELAY_MS = 600;
const CELL_DROP = 140;
/** How much of the panel is in the window when it sets out. */
const FIRST_SIGHT = 270;
/**
 * The share of the window's width that the modal takes; the regular modal's share serves when the
 * vertical one has no entry.
 */
const { widthDiff: BOX_SHARE } = MODAL_SIZE.web_modal_vertical ?? MODAL_SIZE.web_modal_regular;

const slide = (value: Animated.Value, delay = 0) =>
  Animated.timing(value, { toValue: 0, duration: SLIDE_MS, delay, useNativeDriver: nativeDriver });

/** Three values go from 1 to 0: for the panel, and for the first and the second cell of each group. */
function useEntrance() {
  // With reduced motion the values begin at 0, where the animation ends, so everything stands in
  // its place from the first frame.
  const [start] = useState(() => (prefersReducedMotion() ? 0 : 1));
  // Held in state so that each render gets the same value. A new one per render would put the
  // panel back at its start and run the effect again.
  const [panel] = useState(() => new Animated.Value(start));
  const [first] = useState(() => new Animated.Value(start));
  const [second] = useState(() => new Animated.Value(start));
  useEffect(() => {
    const entrance = Animated.parallel([
      slide(panel),
      slide(first),
      slide(second, SECOND_DELAY_MS),
    ]);
    entrance.start();
    // Leaving the screen halfway stops all three animations together.
    return () => entrance.stop();
  }, [panel, first, second]);
  // The value is the share of the way still to go: for a distance of 100, 1 gives 100, 0.5 gives
  // 50 and 0 gives the resting place.
  const from = (value: Animated.Value, distance: number) => Animated.multiply(value, distance);

  return {
    // In a window 800 high the panel starts 800 - 270 = 530 down, so its top 270 are in sight at
    // once.
    panelStyle: (height: number) => ({
      transform: [{ translateY: from(panel, height - FIRST_SIGHT) }],
    }),
    /** The first comes from the right, the second from the left, the third with the panel. */
    cellStyle(index: number, distance: number) {
      // Index 4 gives 4 % 3 = 1, the second value; index 5 gives 2, which has none, so that cell
      // gets no style and only rides with the panel.
      const value = [first, second][index % GROUP];
      if (!value) return undefined;
      // A positive offset puts the cell to the right of its place, a negative one to the left.
      const aside = index % GROUP === 0 ? distance : -distance;
      return {
        transform: [{ translateX: from(value, aside) }, { translateY: from(value, CELL_DROP) }],
      };
    },
  };
}

/**
 * Seven cuisines make Math.ceil(7 / 3) = 3 groups of three, three and one; twenty are first cut to
 * fifteen and make five. An empty list makes no groups.
 */
function inGroups(cuisines: readonly CuisineRecord[]) {
  const shown = cuisines.slice(0, MOST_CUISINES);
  return Array.from({ length: Math.ceil(shown.length / GROUP) }, (_, at) =>
    shown.slice(at * GROUP, (at + 1) * GROUP),
  );
}

/** The cuisines of the list as pictures; the pressed one becomes its only filter. */
export default function AnimatedCuisineScreen({
  navigation,
  route,
}: ScreenProps<'top_cuisines_modal'>) {
  const texts = useTexts();
  const { dispatch } = useAppStore();
  const { white, defaultBlack, defaultWhite } = useColors();
  const window = useWindowDimensions();
  const isWide = useIsWide();
  const barHeight = useAppSelector((state) => state.appState.dynamicHeaderHeight);
  const cuisines = useAppSelector((state) => state.takeawayListReducer.cuisinesArray);
  const ticked = useAppSelector((state) => state.takeawayListReducer.selectedCuisines);
  const { panelStyle, cellStyle } = useEntrance();
  // Cells are half the box wide, so their centres lie a quarter of its width from the middle.
  // Shifted by that quarter, the left cell and the right one both set out from the middle line. In
  // a narrow window 400 wide the distance is 100.
  const distance = (window.width * (isWide ? BOX_SHARE : 1)) / 4;
  // The cut to fifteen comes after both sorts, so their order decides which cuisines are left out
  // of a longer list.
  const groups = inGroups(sortBySelectedCuisine(sortByCuisineCount(cuisines), ticked));

  useEffect(() => {
    navigation.setOptions({
      headerStyle: { backgroundColor: isWide ? white : defaultBlack },
      leftIconColor: defaultWhite,
      hideElevation: true,
    });
  }, [navigation, isWide, white, defaultBlack, defaultWhite]);

  // The order matters: the old ticks are cleared before the pressed name is handed over, or the
  // reset would wipe out the new choice too.
  const choose = useLeadingPress((name: string) => {
    const { handleCheckBox, scrollToTop } = route.params ?? {};
    dispatch(resetCuisines());
    handleSafeGoBack(navigation);
    // A reload loses these two.
    if (typeof scrollToTop === 'function') scrollToTop();
    // The timer lets the reset and the step back run first. The handler is then called in a later
    // task, and on the web the browser's page is scrolled up as well.
    setTimeout(() => {
      if (typeof handleCheckBox === 'function') handleCheckBox(name);
      if (isWeb()) browserPage.scrollToTop();
    }, 1);
  }, PRESS_PAUSE_MS);

  // The index given to cellStyle counts through all groups: row 1, place 2 is 1 * 3 + 2 = 5. Image
  // addresses are decoded before encodeURI, which would otherwise turn the percent sign of an
  // escaped one into %25.
  return (
    <ModalWrapper
      webType={MODAL_TYPES.WEB_MODAL_VERTICAL}
      aria-label={isWide ? texts.CUISINES : undefined}
    >
      <View style={[styles.page, { backgroundColor: defaultBlack }]}>
        {isWide && (
          <K3VIcon
            icon={FONT_ICON.CLOSE}
            size={20}
            color={defaultWhite}
            aria-label={texts.CLOSE}
            onPress={() => handleGoBack()}
            style={styles.close}
          />
        )}
        <Animated.View style={[styles.page, panelStyle(window.height)]}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.panel, isWide && { paddingTop: barHeight }]}
          >
            {groups.map((group, row) => (
              <View key={group[0]?.name} style={styles.group}>
                {group.map(({ name, image_url }, at) => (
                  <Animated.View
                    key={name}
                    style={[styles.cell, cellStyle(row * GROUP + at, distance)]}
                  >
                    <K3VTouchableOpacity style={styles.button} onPress={() => choose(name)}>
                      <K3VImageBackground source={cuisineBackground}>
                        <Picture
                          source={
                            isValidString(image_url)
                              ? { uri: encodeURI(decoded(image_url)) }
                              : noImage
                          }
                          resizeMode="contain"
                          style={styles.picture}
                        />
                      </K3VImageBackground>
                      <K3VText style={[styles.name, { color: defaultWhite }]}>{name}</K3VText>
                    </K3VTouchableOpacity>
                  </Animated.View>
                ))}
              </View>
            ))}
          </ScrollView>
        </Animated.View>
      </View>
    </ModalWrapper>
  );
}

/**
 * Two cells of 50% fill a line, so the third wraps and is centred below them. The picture's radius
 * is half its size, which makes it a circle; change both together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  close: { position: 'absolute', top: 20, right: 20, zIndex: 1 },
  panel: { paddingVertical: 16 },
  group: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cell: { width: '50%', alignItems: 'center', paddingBottom: 16 },
  button: { alignItems: 'center', gap: 8, borderRadius: 16 },
  picture: { width: 120, height: 120, margin: 5, borderRadius: 60 },
  name: { ...typography('SEMI_BOLD', 16), textAlign: 'center' },
});
