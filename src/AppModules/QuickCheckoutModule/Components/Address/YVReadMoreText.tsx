/*
 * Shortens a long text to a number of lines and ends it with a word that unfolds or folds it.
 * Where the platform reports text lines, the full text is drawn once to measure it and then cut by
 * the real lines; elsewhere the cut rests on an estimated line length. A text that fits is drawn
 * plainly, without the word or a touchable.
 */
import { useState } from 'react';
import type { StyleProp, TextLayoutEvent, TextStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { tellsTextLines } from '#/platform/ui/textLines';

/** Where the lines aren't known. */
const CHARS_PER_LINE = 40;
const ELLIPSIS = '...';
/**
 * Three characters for the ellipsis and one for the space before the word.
 */
const PADDING_CHARS = 4;

interface YVReadMoreTextProps {
  readonly text: string;
  readonly numberOfLines?: number;
  readonly textStyle?: StyleProp<TextStyle>;
}

/** What fits into the lines, less the room for the word; undefined when all of it fits. */
function cutText(text: string, count: number, room: number, lines?: readonly string[]) {
  // By estimate, 3 lines hold 120 characters. For a text of 200 and a word of 9, room is 9 + 4 =
  // 13, so 107 characters stay; with the dots, the space and the word the result is 120 again.
  const fitting = lines
    ? lines.slice(0, count).join('').trimEnd()
    : text.slice(0, count * CHARS_PER_LINE);
  // A text of exactly the estimated length still fits and isn't cut.
  if (lines ? lines.length <= count : fitting === text) return undefined;
  // When the fitting part is no longer than the room, taking it off would leave nothing but dots,
  // so that part stays whole and gets no ellipsis.
  return fitting.length > room ? fitting.slice(0, -room) + ELLIPSIS : fitting;
}

/** A text that is cut, with a word at its end that shows the rest. */
export function YVReadMoreText(props: YVReadMoreTextProps) {
  // Another text begins cut, and has lines of its own.
  return <CutText key={props.text} {...props} />;
}

function CutText({ text, numberOfLines = 3, textStyle }: YVReadMoreTextProps) {
  const styles = useStyles();
  const texts = useTexts();
  const [isExpanded, setIsExpanded] = useState(false);
  // Stays undefined until the first layout. Nothing resets it, because the key in YVReadMoreText
  // gives another text a new instance.
  const [lines, setLines] = useState<readonly string[]>();
  const more = texts.READ_MORE.toLowerCase();
  const isMeasuring = tellsTextLines && !lines;
  const cut = isMeasuring
    ? undefined
    : cutText(text, numberOfLines, more.length + PADDING_CHARS, lines);
  const measure = ({ nativeEvent }: TextLayoutEvent) =>
    setLines(nativeEvent.lines.map((line) => line.text));
  // Undefined covers both a text still being measured and one that fits. The layout handler is
  // there just for the measuring, so later layouts don't set the state again.
  if (cut === undefined)
    return (
      <K3VText style={[styles.text, textStyle]} onTextLayout={isMeasuring ? measure : undefined}>
        {text}
      </K3VText>
    );
  // Expanding swaps the cut for the full text inside the same touchable, so the next press folds
  // it again.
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
