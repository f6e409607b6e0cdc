/*
 * Puts a town's name into a list of questions and answers and hands the filled entries to
 * FAQSection with font sizes of its own. Without entries it draws nothing.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { firstLetterUppercase } from '#/K3VBaseModule/Utils/Formatting';
import type { FaqEntry } from '#/YumviaApp/TakeawayListModule/Utils/seoTexts';
import { FAQSection } from './FAQSection';

interface FAQProps {
  readonly town?: Text;
  /** In its texts {0} stands for the town. */
  readonly list: readonly FaqEntry[] | Missing;
}

const FaqStyles = {
  title: { fontSize: setFont(24) },
  question: { fontSize: setFont(16) },
  answer: { fontSize: setFont(14) },
};

/** Questions and answers about ordering in a town. */
export function FAQ({ town, list }: FAQProps) {
  const texts = useTexts();
  // An empty list must stop here, since FAQSection would show the questions about a brand in its
  // place. The check stands after the hook because hooks have to run on each render.
  if (!list?.length) return null;
  const fill = (text: string) => texts.formatString(text, firstLetterUppercase(town ?? ''));
  return (
    <FAQSection
      list={list.map(({ question, answer }) => ({
        question: fill(question),
        answer: fill(answer),
      }))}
      customTitleTextStyle={FaqStyles.title}
      customQuestionTextStyle={FaqStyles.question}
      customAnswerStyle={FaqStyles.answer}
    />
  );
}
