/*
 * Draws the back arrow with an optional title beside it as one pressable area, and hands the press
 * to the caller. Where the press leads is the caller's matter, so nothing here navigates.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { VIEW_ID } from '../WalletViewIds';

interface BackTitleProps {
  /**
   * Missing or empty, it leaves the arrow alone, and the spoken label is then just the text for
   * "back"; otherwise that label joins both, since the arrow says nothing by itself.
   */
  readonly title?: string;
  readonly screenName?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly onPress: () => void;
}

/** The way back, with the page's title as a part of what can be pressed. */
export function BackTitle({ title, screenName, style, onPress }: BackTitleProps) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.LEFT_BUTTON}
      aria-label={title ? texts.formatString(texts.LABELLED, texts.BACK, title) : texts.BACK}
      style={[styles.back, style]}
      onPress={onPress}
    >
      <K3VIcon name={FONT_ICON.BACK} size={24} />
      {title ? (
        <K3VText numberOfLines={1} style={styles.title}>
          {title}
        </K3VText>
      ) : null}
    </K3VTouchableOpacity>
  );
}

/**
 * The area is as wide as its content, up to the full width; the title may shrink within that, so a
 * long one is cut to its single line and doesn't push the arrow out.
 */
const useStyles = makeStyles((colors) => ({
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 48,
    gap: 10,
    paddingHorizontal: 16,
  },
  title: { ...typography('BOLD', 18), flexShrink: 1, color: colors.textMain },
}));
