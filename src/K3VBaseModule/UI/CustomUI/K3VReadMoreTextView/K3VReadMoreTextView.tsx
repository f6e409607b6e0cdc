/*
 * Shows a text cut to `numberOfLines` with a toggle below that lifts the limit and sets it again.
 * Whether it is unfolded is kept here, starts as folded and outlasts a change of the text while
 * the component stays mounted.
 */
import { useState } from 'react';
import { type TextProps, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { K3VText } from '../K3VText/K3VText';
import type { K3VTextProps } from '../K3VText/useTextProps';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

/**
 * Everything but the two props below goes to the text itself, `style` and test ids included.
 */
interface K3VReadMoreTextViewProps extends K3VTextProps {
  /** Shows the whole text and no toggle. */
  readonly showFullText?: boolean;
  /** Takes the place of the toggle's own style. */
  readonly readMoreStyle?: TextProps['style'];
}

const useStyles = makeStyles((colors) => ({
  readMoreStyle: { ...typography('MEDIUM', 12), color: colors.blue },
}));

/** A long text, folded to a few lines until the reader asks for the rest. */
export function K3VReadMoreTextView({
  numberOfLines,
  showFullText = false,
  readMoreStyle,
  ...text
}: K3VReadMoreTextViewProps) {
  const [expanded, setExpanded] = useState(false);
  const { READ_LESS, READ_MORE } = useTexts();
  const styles = useStyles();
  // An undefined `numberOfLines` means no limit. The text isn't measured: the toggle depends on
  // `showFullText` alone and also stands under a text that fits.
  return (
    <View>
      <K3VText {...text} numberOfLines={showFullText || expanded ? undefined : numberOfLines} />
      {!showFullText && (
        <K3VTouchableOpacity
          screenName={text.screenName}
          id="read_more_button"
          aria-expanded={expanded}
          hitSlop={15}
          style={{ alignSelf: 'flex-start' }}
          onPress={() => setExpanded(!expanded)}
        >
          <K3VText style={readMoreStyle ?? styles.readMoreStyle}>
            {expanded ? READ_LESS : READ_MORE}
          </K3VText>
        </K3VTouchableOpacity>
      )}
    </View>
  );
}
