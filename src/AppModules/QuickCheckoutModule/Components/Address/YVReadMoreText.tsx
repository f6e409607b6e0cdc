import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** Browsers don't tell how a text was broken into lines. */
const CHARS_PER_LINE = 40;
const ELLIPSIS = '...';
const PADDING_CHARS = 4;

interface YVReadMoreTextProps {
  readonly text: string;
  readonly numberOfLines?: number;
  readonly textStyle?: StyleProp<TextStyle>;
}

/** A text that is cut, with a word at its end that shows the rest. */
export function YVReadMoreText({ text, numberOfLines = 3, textStyle }: YVReadMoreTextProps) {
  const styles = useStyles();
  const texts = useTexts();
  const [isExpanded, setIsExpanded] = useState(false);
  const more = texts.READ_MORE.toLowerCase();
  const limit = numberOfLines * CHARS_PER_LINE;
  if (text.length <= limit) return <K3VText style={[styles.text, textStyle]}>{text}</K3VText>;
  const cut = text.slice(0, limit - more.length - PADDING_CHARS) + ELLIPSIS;
  return (
    <K3VTouchableOpacity
      aria-expanded={isExpanded}
      activeOpacity={1}
      onPress={() => setIsExpanded(!isExpanded)}
    >
      <K3VText style={[styles.text, textStyle]}>
        {isExpanded ? text : cut}
        <K3VText style={styles.word}>
          {` ${isExpanded ? texts.READ_LESS.toLowerCase() : more}`}
        </K3VText>
      </K3VText>
    </K3VTouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  text: { ...typography('REGULAR', 14), color: colors.black },
  word: { ...typography('SEMI_BOLD', 14), color: colors.blue },
}));
