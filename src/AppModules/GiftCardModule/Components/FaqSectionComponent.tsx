/*
 * Lists numbered questions about gift cards with their answers, either all open or as an accordion
 * with at most one open. The table of text keys is fixed when the module loads; on each render the
 * keys are looked up in the current texts and the app's name is put in. One piece of state, the
 * index of the open question, serves the whole list and matters only in accordion mode.
 */
import { memo, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { VIEW_ID } from '../GiftCardConstants';
import { useGiftCardLandingStyle } from '../Styles/GiftCardLandingStyle';

/**
 * Both are keys and not texts, so the wording follows the language in use at render.
 */
type Item = readonly [question: StringKey, answer: StringKey];

/**
 * The order here is the order on the page, and the visible number comes from the position, not
 * from the key. Outside the Yumvia app question 8 stands before question 7, so key 8 is shown as
 * "7." and key 7 as "8."; in the Yumvia app key 8 is left out and key 7 is shown as "7.".
 */
const ITEMS: readonly Item[] = [
  ['GIFTS_FAQ_QUESTION_1', 'GIFTS_FAQ_ANSWER_1'],
  ['GIFTS_FAQ_QUESTION_2', 'GIFTS_FAQ_ANSWER_2'],
  [
    'GIFTS_FAQ_QUESTION_3',
    isYumviaApp() ? 'GIFTS_FAQ_ANSWER_3' : 'GIFTS_FAQ_ANSWER_3_FOR_CUSTOMER',
  ],
  ['GIFTS_FAQ_QUESTION_4', 'GIFTS_FAQ_ANSWER_4'],
  ['GIFTS_FAQ_QUESTION_5', 'GIFTS_FAQ_ANSWER_5'],
  ['GIFTS_FAQ_QUESTION_6', 'GIFTS_FAQ_ANSWER_6'],
  ...(isYumviaApp() ? [] : [['GIFTS_FAQ_QUESTION_8', 'GIFTS_FAQ_ANSWER_8'] as const]),
  ['GIFTS_FAQ_QUESTION_7', 'GIFTS_FAQ_ANSWER_7'],
];

interface FaqSectionProps {
  /** Stands in the questions and answers. */
  readonly appName: string;
  /**
   * Handed on with the view ids of the elements below, so one section can serve several pages.
   */
  readonly screenName: string;
  /** Shows one answer at a time, none at first; otherwise all stand open. */
  readonly isAccordian?: boolean;
  /**
   * Has no effect unless `isAccordian` is set too.
   */
  readonly showAccordianIcon?: boolean;
  /**
   * Like the question and answer styles below, it comes after the section's own style in the array
   * and so wins where both set the same property.
   */
  readonly customTitleTextStyle?: StyleProp<TextStyle>;
  readonly customQuestionTextStyle?: StyleProp<TextStyle>;
  readonly customIconStyle?: StyleProp<TextStyle>;
  readonly customAnswerStyle?: StyleProp<TextStyle>;
}

/** Questions about gift cards. */
export const FaqSectionComponent = memo(function FaqSectionComponent({
  appName,
  screenName,
  isAccordian = false,
  showAccordianIcon = false,
  customTitleTextStyle,
  customQuestionTextStyle,
  customIconStyle,
  customAnswerStyle,
}: FaqSectionProps) {
  const styles = useGiftCardLandingStyle();
  const texts = useTexts();
  // Undefined means that none is open. Since a single index is kept, opening question 3 while
  // question 1 is open closes question 1; pressing the open one sets it back to undefined.
  const [openAt, setOpenAt] = useState<number>();
  return (
    <K3VView screenName={screenName} id={VIEW_ID.FAQ_BLOCK} style={styles.faqBlock}>
      <K3VView screenName={screenName} id={VIEW_ID.FAQ_TITLE}>
        <K3VText role="heading" aria-level={2} style={[styles.heading, customTitleTextStyle]}>
          {texts.FAQ_HEADING}
        </K3VText>
      </K3VView>
      <K3VView screenName={screenName} id={VIEW_ID.FAQ_CONTENTS} style={styles.faqContents}>
        {ITEMS.map(([question, answer], at) => {
          // Outside accordion mode this is true for each item whatever `openAt` holds. The
          // question is then disabled and loses its button role, so a press cannot change the
          // state.
          const isOpen = !isAccordian || openAt === at;
          // `at` counts from 0, so the first question reads "1. …". The view ids below use the
          // bare index and start at 0.
          const title = `${at + 1}. ${texts.formatString(texts[question], appName)}`;
          return (
            <K3VView
              key={question}
              screenName={screenName}
              id={`${VIEW_ID.FAQ}_${at}`}
              style={styles.faqItem}
            >
              <K3VTouchableOpacity
                screenName={screenName}
                id={`${VIEW_ID.FAQ_QUESTION}_${at}`}
                {...(isAccordian ? { 'aria-expanded': isOpen } : { role: 'none', disabled: true })}
                style={styles.faqQuestion}
                onPress={() => setOpenAt(isOpen ? undefined : at)}
              >
                <K3VText style={[styles.faqQuestionText, customQuestionTextStyle]}>{title}</K3VText>
                {isAccordian && showAccordianIcon && (
                  <View aria-hidden>
                    <K3VIcon
                      screenName={screenName}
                      id={VIEW_ID.FAQ_QUESTION_ICON}
                      icon={FONT_ICON.DOWN_ARROW}
                      size={30}
                      style={customIconStyle}
                    />
                  </View>
                )}
              </K3VTouchableOpacity>
              {isOpen && (
                <K3VText
                  screenName={screenName}
                  id={`${VIEW_ID.FAQ_ANSWER}_${at}`}
                  style={[styles.faqAnswer, customAnswerStyle]}
                >
                  {texts.formatString(texts[answer], appName)}
                </K3VText>
              )}
            </K3VView>
          );
        })}
      </K3VView>
    </K3VView>
  );
});
