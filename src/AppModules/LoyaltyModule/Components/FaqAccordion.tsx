/*
 * Lists the questions from the constants and lets one of them unfold its answer. The list holds
 * the place of the open entry, and each entry compares it with its own place. A press goes up to
 * the list, which decides whether to open or close, so two answers can't be open together.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { FAQ_DATAS } from '../LoyaltyConstants';

interface FaqAccordionItemProps {
  readonly screenName: string;
  /**
   * Holds keys into the texts, not the wording itself, which is looked up on rendering.
   */
  readonly item: (typeof FAQ_DATAS)[number];
  readonly index: number;
  /** The place of the open one. */
  readonly selected: number | null;
  /**
   * Called with the entry's own place on every press, also when it is already open; closing is up
   * to the list.
   */
  readonly onSelect: (index: number) => void;
}

function FaqAccordionItem({ screenName, item, index, selected, onSelect }: FaqAccordionItemProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { textMain } = useColors();
  // A strict comparison, so that null matches no entry and place 0 is still recognised as open.
  const isOpen = selected === index;
  return (
    <View style={[styles.entry, isOpen && styles.open]}>
      <K3VTouchableOpacity
        screenName={screenName}
        aria-expanded={isOpen}
        style={styles.row}
        onPress={() => onSelect(index)}
      >
        <K3VText screenName={screenName} style={styles.question}>
          {texts[item.question]}
        </K3VText>
        <K3VIcon
          icon={isOpen ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
          size={30}
          color={textMain}
        />
      </K3VTouchableOpacity>
      {isOpen && (
        <K3VText screenName={screenName} style={styles.answer}>
          {texts[item.answer]}
        </K3VText>
      )}
    </View>
  );
}

/** Questions about the scheme; one answer shows at a time. */
export function FaqAccordion({ screenName }: { readonly screenName: string }) {
  const styles = useStyles();
  const texts = useTexts();
  // Null while everything is closed, as at the start. With 2 open, a press on 2 gives null, and a
  // press on 0 gives 0, which closes 2 in the same step.
  const [selected, setSelected] = useState<number | null>(null);
  // The question's text key is the React key, so a question may appear only once in the constants.
  return (
    <K3VView screenName={screenName} style={styles.section}>
      <K3VText role="heading" aria-level={2} screenName={screenName} style={styles.title}>
        {texts.FAQ_HEADING}
      </K3VText>
      {FAQ_DATAS.map((item, index) => (
        <FaqAccordionItem
          key={item.question}
          screenName={screenName}
          item={item}
          index={index}
          selected={selected}
          onSelect={(pressed) => setSelected(pressed === selected ? null : pressed)}
        />
      ))}
    </K3VView>
  );
}

/**
 * `open` adds its margins on top of `entry`, setting the unfolded question apart from its
 * neighbours. `question` may shrink, so a long one wraps rather than pushing the arrow out of the
 * row.
 */
const useStyles = makeStyles((colors) => ({
  section: { marginTop: 24 },
  title: { ...typography('BOLD', 18), color: colors.textMain, marginBottom: 8 },
  entry: { borderBottomWidth: 1, borderBottomColor: colors.whiteSmoke },
  open: { marginVertical: 10 },
  row: {
    minHeight: SMALLEST_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
  },
  question: { flexShrink: 1, ...typography('SEMI_BOLD', 15), color: colors.textMain },
  answer: { ...typography('REGULAR', 14, 21), color: colors.textGrey, paddingBottom: 12 },
}));
