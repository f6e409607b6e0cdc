import { useEffect, useMemo, useState } from 'react';
import { Animated, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isArrayNonEmpty, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { MENU_SEARCH_PLACEHOLDER } from '../../MenuConstants';
import type { ShownCategory } from '../../MenuModels';

const LONGEST_WORD = 15;
const MOVE_MS = 200;
const STAY_MS = 1600;
const PLACES = [-1, -0.5, 0, 0.5, 1];

/** What a florist's categories are seldom called. */
const selectFlowerWords = ({ appConfiguratorState }: RootState) =>
  appConfiguratorState.product_types?.Flowers
    ? appConfiguratorState.menu_search_placeholder
    : undefined;

function useWords(categories: readonly ShownCategory[]) {
  const flowerWords = useAppSelector(selectFlowerWords);
  return useMemo(() => {
    const names = categories
      .filter(({ isManual, name }) => !isManual && isValidString(name))
      .map(({ name = '' }) => name)
      .filter((name) => name.length <= LONGEST_WORD);
    if (names.length > 0) return names;
    return isArrayNonEmpty(flowerWords) ? flowerWords : MENU_SEARCH_PLACEHOLDER;
  }, [categories, flowerWords]);
}

/** One word after the other: it rises into its place, stays for a while, and rises out of it. */
function useRotation(words: readonly string[]) {
  const [place] = useState(() => new Animated.Value(0));
  const [index, setIndex] = useState(0);
  useEffect(() => {
    const duration = prefersReducedMotion() ? 0 : MOVE_MS;
    const moveTo = (toValue: number) =>
      Animated.timing(place, { toValue, duration, useNativeDriver: nativeDriver });
    const cycle = Animated.sequence([moveTo(0), Animated.delay(STAY_MS), moveTo(-1)]);
    cycle.start(({ finished }) => {
      if (!finished) return;
      place.setValue(1);
      setIndex(index + 1);
    });
    return () => cycle.stop();
  }, [place, index, words]);
  return { place, word: words[index % words.length] };
}

/** Names what can be searched for, in the empty field. A press goes through to the field. */
export function AnimatedPlaceHolder({ data }: { readonly data: readonly ShownCategory[] }) {
  const styles = useStyles();
  const texts = useTexts();
  const { place, word } = useRotation(useWords(data));
  const opacity = place.interpolate({ inputRange: PLACES, outputRange: [0, 0.5, 1, 0.5, 0] });
  const translateY = place.interpolate({ inputRange: PLACES, outputRange: [-20, -10, 0, 10, 20] });
  return (
    <View aria-hidden style={styles.hint}>
      <K3VText style={styles.text}>{texts.SEARCH_FOR_PLACEHOLDER}</K3VText>
      <Animated.Text style={[styles.word, { opacity, transform: [{ translateY }] }]}>
        {`  "${word}"`}
      </Animated.Text>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  hint: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  text: { ...typography('REGULAR', 14), color: colors.textGrey },
  word: { ...typography('SEMI_BOLD', 14), color: colors.textGrey },
}));
