/*
 * Lists the suggested items between a header with a close button and a footer, and brings them in
 * with an entrance animation. Three animated values, made on the first render, drive the header,
 * its texts and all the rows; each row reads its own stretch of the shared rows value. A press on
 * a row opens the item sheet, while the close button and the footer both end in onClose.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, ScrollView } from 'react-native';
import { VIEW_ID } from '#/AppModules/MenuModule/MenuViewIds';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import type { SuggestedItem } from '../UpsellingModels';
import { itemSheetParams } from '../Utils/itemSheetParams';
import { SuggestionFooter } from './SuggestionFooter';
import { SuggestionRow } from './SuggestionRow';

const ITEM_SHEET = SCREEN_OPTIONS.NEW_MENU_ITEM_DETAIL_SCREEN.route_name;
/**
 * Sets the pace of both parts: each of the two header fades takes this long, and the rows take it
 * once for each row.
 */
const STEP_MS = 200;
/** How far each row is behind the one above it, in steps. */
const STAGGER = 0.2;
/**
 * How far below its place a row starts, as a translateY.
 */
const RISE = 100;

/** Runs once: the header fades in, then its texts, while the rows rise one after the other. */
function useEntrance(rowCount: number) {
  // Held in state so that the values survive each render. The number of steps is that of the first
  // render, because the running animation already aims at it.
  const [entrance] = useState(() => ({
    header: new Animated.Value(0),
    titles: new Animated.Value(0),
    rows: new Animated.Value(0),
    steps: rowCount,
  }));
  useEffect(() => {
    const { header, titles, rows, steps } = entrance;
    // The header's two fades run one after the other beside the rows. With five rows, the rows
    // value goes from 0 to 6 in 1000 ms. With none it goes to 1 with no duration, so rows that
    // come later stand in place at once.
    const arrival = Animated.parallel([
      Animated.sequence([glide(header, 1, STEP_MS), glide(titles, 1, STEP_MS)]),
      Animated.timing(rows, {
        toValue: steps + 1,
        duration: prefersReducedMotion() ? 0 : STEP_MS * steps,
        easing: Easing.ease,
        useNativeDriver: nativeDriver,
      }),
    ]);
    arrival.start();
    // Ends the animation if the list goes away halfway.
    return () => arrival.stop();
  }, [entrance]);

  // Row 3 starts at 0.6 and is in place at 1.6, so it sets off while the rows above it are still
  // moving. Had the entrance begun with five rows, row 30 would start at 6 and end at 7, beyond
  // the last value; the cap makes it start at 5 and end at 6.
  function rowStyle(index: number) {
    // A row that comes after the entrance has begun must be in place by its end too.
    const start = Math.min(STAGGER * index, entrance.steps);
    // Clamped, because the rows value runs far past the stretch of one row: at 6, the first row
    // would otherwise have moved 500 above its place.
    const over = (outputRange: number[]) =>
      entrance.rows.interpolate({
        inputRange: [start, start + 1],
        outputRange,
        extrapolate: 'clamp',
      });
    return { opacity: over([0, 1]), transform: [{ translateY: over([RISE, 0]) }] };
  }
  return { header: { opacity: entrance.header }, titles: { opacity: entrance.titles }, rowStyle };
}

/**
 * Needs nothing from the component, so it stands outside and every render passes the same function
 * on to the rows.
 */
const openItem = (item: SuggestedItem) => handleNavigation(ITEM_SHEET, itemSheetParams(item));

interface UpsellingListProps {
  readonly items: readonly SuggestedItem[];
  readonly onClose: () => void;
}

export function UpsellingList({ items, onClose }: UpsellingListProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  // Only the length at the first render sets the duration; a list that grows later doesn't start
  // the entrance again.
  const entrance = useEntrance(items.length);
  return (
    <>
      <Animated.View style={entrance.header}>
        <K3VLinearGradient
          colors={[brandTint(colors) ?? colors.white, 'transparent']}
          style={styles.header}
        >
          <Animated.View style={entrance.titles}>
            <K3VText role="heading" aria-level={2} style={styles.title}>
              {texts.ITEM_ADDED_SUCCESSFULLY}
            </K3VText>
            <K3VText style={styles.subtitle}>{texts.HERE_ARE_SOME_GREAT_ADDON}</K3VText>
          </Animated.View>
          <CloseButton
            size={18}
            color={colors.textMain}
            hitSlop={defaultTouchArea(30)}
            style={styles.close}
            screenName={ITEM_SHEET}
            id={VIEW_ID.ITEM_MODAL_CLOSE_ICON}
            onPress={onClose}
          />
        </K3VLinearGradient>
      </Animated.View>
      <ScrollView>
        {items.map((item, index) => (
          <Animated.View key={item.id} style={entrance.rowStyle(index)}>
            <SuggestionRow item={item} nameWidth="75%" onPress={openItem} />
          </Animated.View>
        ))}
      </ScrollView>
      <SuggestionFooter items={items} onPress={onClose} />
    </>
  );
}

/**
 * The close button lies over the corner of the header, outside the flow. The wide padding at the
 * sides keeps the centred texts clear of it.
 */
const useStyles = makeStyles((colors) => ({
  header: { paddingTop: 28, paddingBottom: 16, paddingHorizontal: 56 },
  title: { ...typography('BOLD', 20, 26), color: colors.textMain, textAlign: 'center' },
  subtitle: { ...typography('REGULAR', 14, 22), color: colors.textGrey, textAlign: 'center' },
  close: { position: 'absolute', top: 14, right: 14, padding: 6 },
}));
