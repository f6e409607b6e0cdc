/*
 * Draws the button below a list of suggestions and words it by the live cart: it proceeds if one
 * of the items is in there, and declines otherwise. The press does the same in both cases, since
 * the parent supplies the handler.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { SuggestedItem } from '../UpsellingModels';
import { selectCartItemMap } from '../UpsellingSelectors';

/**
 * Also added to the safe area at the bottom: an inset of 34 makes 50 there, while the other sides
 * stay at 16.
 */
const PADDING = 16;

interface SuggestionFooterProps {
  readonly items: readonly SuggestedItem[];
  readonly onPress: () => void;
}

/** The way on, which declines until one of the items has been taken. */
export function SuggestionFooter({ items, onPress }: SuggestionFooterProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { bottom } = useSafeAreaInsets();
  const inCart = useAppSelector(selectCartItemMap);
  // The map is keyed by text, hence String(id). A missing entry and a count of 0 both mean not
  // taken, and an empty list gives false.
  const hasTakenOne = items.some(({ id }) => (inCart[String(id)] ?? 0) > 0);
  return (
    <View style={[styles.footer, { paddingBottom: PADDING + bottom }]}>
      <Button uppercase onPress={onPress}>
        {hasTakenOne ? texts.PROCEED : texts.NOTHANKS}
      </Button>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  footer: { padding: PADDING, borderTopWidth: 1, borderTopColor: colors.greyDark },
}));
