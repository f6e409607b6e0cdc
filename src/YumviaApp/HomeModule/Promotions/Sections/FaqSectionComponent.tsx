/*
 * Draws a fixed set of questions with their answers, either all unfolded or as a list that folds.
 * The only state is the place of the open entry, which is why opening one closes another. The
 * words come from the app's texts by numbered keys, and the configuration decides on folding, on
 * the mark beside a question and on the styles.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText, K3VTouchableOpacity, K3VView } from '#/K3VBaseModule/UI/CustomUI';
import { PROMOTIONS_FAQ_ICONS, VIEW_ID } from '../PromotionConstants';
import type { FaqSettings, SectionHost } from '../PromotionModels';
import { usePromotionsDealsStyle } from '../promotionsDealsStyle';

type FaqProps = Partial<FaqSettings & Pick<SectionHost, 'screenName'>>;

/**
 * These numbers are the endings of the text keys, so a new one needs a question and an answer
 * among the texts. As constants they let the compiler check the keys built from them.
 */
const QUESTIONS = [1, 2, 3, 4] as const;

/** Questions about offers, of which one at a time shows its answer. */
export function FaqSectionComponent({
  screenName,
  isAccordian = false,
  showAccordianIcon = false,
  ...custom
}: FaqProps) {
  const styles = usePromotionsDealsStyle();
  const texts = useTexts();
  // The place of the open entry, counted from 0, or undefined while all are folded. Test it
  // against undefined and not for truth, since 0 is the first entry.
  const [open, setOpen] = useState<number>();

  // The two counts differ by one: the third entry has number 3 and place 2, so it shows
  // OFFERS_FAQ_QUESTION_3 under the id faq_question_2.
  function renderEntry(number: (typeof QUESTIONS)[number], at: number) {
    const isOpen = open === at;
    // Built once for both branches below, so the question looks the same whether or not it can be
    // pressed.
    const question = (
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.FAQ_QUESTION}_${at}`}
        style={[styles.faqQuestion, custom.customQuestionTextStyle]}
      >
        {texts[`OFFERS_FAQ_QUESTION_${number}`]}
      </K3VText>
    );
    // Pressing an open entry clears the state; pressing another overwrites it. The hiding style
    // comes last, so that a custom answer style can't bring a folded answer back. Without folding
    // no entry is pressable and the answers all show, whatever the state holds.
    return (
      <K3VView
        key={number}
        screenName={screenName}
        id={`${VIEW_ID.FAQ}_${at}`}
        style={styles.faqEntry}
      >
        {isAccordian ? (
          <K3VTouchableOpacity
            aria-expanded={isOpen}
            style={styles.faqRow}
            onPress={() => setOpen(isOpen ? undefined : at)}
          >
            {question}
            {showAccordianIcon && (
              <K3VText
                screenName={screenName}
                id={`${VIEW_ID.FAQ_QUESTION_ICON}_${at}`}
                aria-hidden
                style={[styles.faqMark, custom.customIconStyle]}
              >
                {isOpen ? PROMOTIONS_FAQ_ICONS.OPEN : PROMOTIONS_FAQ_ICONS.CLOSE}
              </K3VText>
            )}
          </K3VTouchableOpacity>
        ) : (
          <View style={styles.faqRow}>{question}</View>
        )}
        {/* Folded answers stay in the page, for search engines. */}
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.FAQ_ANSWER}_${at}`}
          style={[
            styles.faqAnswer,
            custom.customAnswerStyle,
            isAccordian && !isOpen && { display: 'none' },
          ]}
        >
          {texts[`OFFERS_FAQ_ANSWER_${number}`]}
        </K3VText>
      </K3VView>
    );
  }

  // The entries are made by a plain function that map calls with the number and its place. It uses
  // no hooks of its own, and the open state stays up here, shared by all entries.
  return (
    <K3VView screenName={screenName} id={VIEW_ID.FAQ_BLOCK} style={styles.faq}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.FAQ_TITLE}
        role="heading"
        aria-level={2}
        style={[styles.faqTitle, custom.customTitleTextStyle]}
      >
        {texts.FREQUENTLY_ASKED_QUESTIONS}
      </K3VText>
      <K3VView screenName={screenName} id={VIEW_ID.FAQ_CONTENTS} style={styles.faqList}>
        {QUESTIONS.map(renderEntry)}
      </K3VView>
    </K3VView>
  );
}
