/*
 * Draws a titled list of numbered questions with their answers, either folding or all open. The
 * only state is the index of the open entry, so opening one question closes the one before it.
 * Entries come from the caller or, if there are none, from localized texts about a brand, and both
 * kinds are drawn in the same way.
 */
import { useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VIcon, K3VText, K3VTouchableOpacity, K3VView } from '#/K3VBaseModule/UI/CustomUI';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import type { FaqEntry } from '#/YumviaApp/TakeawayListModule/Utils/seoTexts';

interface FAQSectionProps {
  /** Without entries, the questions about a brand stand there. */
  readonly list?: readonly FaqEntry[];
  /**
   * Goes into the built-in questions only; a list from the caller is shown as it stands.
   */
  readonly brandName?: string;
  readonly screenName?: string;
  /** False shows every answer. */
  readonly isAccordian?: boolean;
  /**
   * Matters only while the entries fold; otherwise no icon is drawn.
   */
  readonly showAccordianIcon?: boolean;
  /**
   * Like the styles for questions and answers, this is laid over the built-in style and wins where
   * both set a value.
   */
  readonly customTitleTextStyle?: StyleProp<TextStyle>;
  readonly customQuestionTextStyle?: StyleProp<TextStyle>;
  /**
   * A colour set here has no effect, because the theme's black is laid over it.
   */
  readonly customIconStyle?: StyleProp<TextStyle>;
  readonly customAnswerStyle?: StyleProp<TextStyle>;
}

/**
 * Each number ends the keys of two texts, one question and one answer, so a further number needs
 * both texts.
 */
const BRAND_QUESTIONS = [1, 2, 3, 4, 5] as const;

/** Numbered questions, of which one at a time shows its answer. */
export function FAQSection({
  list = [],
  brandName = '',
  screenName,
  isAccordian = true,
  showAccordianIcon = true,
  ...custom
}: FAQSectionProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { black } = useColors();
  // Undefined while all entries are folded, as at the start. The first entry has index 0, so this
  // must be compared with an index and not tested for truth.
  const [open, setOpen] = useState<number>();
  const entries = list.length
    ? list
    : BRAND_QUESTIONS.map((n) => ({
        question: texts.formatString(texts[`BRAND_TA_FAQ_QUESTION_${n}`], brandName),
        answer: texts.formatString(texts[`BRAND_TA_FAQ_ANSWER_${n}`], brandName),
      }));

  // The index counts from 0 and the visible number from 1: the entry with the id faq_0 reads "1."
  // before its question. As key and open state both go by index, a list that changes while an
  // answer is open leaves the entry now in that place open.
  function renderEntry({ question, answer }: FaqEntry, index: number) {
    const isOpen = open === index;
    const title = (
      <K3VText
        screenName={screenName}
        id={`faq_question_${index}`}
        style={[styles.question, custom.customQuestionTextStyle]}
      >
        {`${index + 1}. ${question}`}
      </K3VText>
    );
    return (
      <K3VView key={index} screenName={screenName} id={`faq_${index}`} style={styles.card}>
        {isAccordian ? (
          <K3VTouchableOpacity
            aria-expanded={isOpen}
            style={styles.row}
            onPress={() => setOpen(isOpen ? undefined : index)}
          >
            {title}
            {showAccordianIcon && (
              <K3VIcon
                screenName={screenName}
                id={`faq_question_icon_${index}`}
                icon={isOpen ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
                size={35}
                style={[custom.customIconStyle, { color: black }]}
              />
            )}
          </K3VTouchableOpacity>
        ) : (
          <View style={styles.row}>{title}</View>
        )}
        {/* Folded answers stay in the page, for search engines. */}
        <K3VText
          screenName={screenName}
          id={`faq_answer_${index}`}
          style={[styles.answer, custom.customAnswerStyle, isAccordian && !isOpen && styles.folded]}
        >
          {answer}
        </K3VText>
      </K3VView>
    );
  }

  return (
    <View style={styles.section}>
      <K3VText
        screenName={screenName}
        id="faq_title"
        role="heading"
        aria-level={2}
        style={[styles.title, custom.customTitleTextStyle]}
      >
        {texts.FREQUENTLY_ASKED_QUESTIONS}
      </K3VText>
      <K3VView screenName={screenName} id="faq_contents" style={styles.list}>
        {entries.map(renderEntry)}
      </K3VView>
    </View>
  );
}

/**
 * folded has to stay the last style of an answer, so that no custom style can show a folded one;
 * display none takes away its room but leaves its text rendered. The flex of a question lets long
 * text wrap and keeps the icon at the right edge.
 */
const useStyles = makeStyles((colors) => ({
  section: { paddingHorizontal: 16, paddingVertical: 32, backgroundColor: colors.white },
  title: { ...typography('BOLD', 28), textAlign: 'center', marginBottom: 20 },
  list: { width: '100%', maxWidth: 900, alignSelf: 'center', gap: 12 },
  card: { ...dialogSurface(colors, '0 1px 4px rgba(0,0,0,0.16)'), borderRadius: 12 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingLeft: 16,
    paddingRight: 10,
    borderRadius: 12,
  },
  question: { ...typography('SEMI_BOLD', 18), flex: 1 },
  answer: {
    ...typography('REGULAR', 16, 22),
    paddingHorizontal: 16,
    paddingBottom: 16,
    color: colors.textGrey,
  },
  folded: { display: 'none' },
}));
