/*
 * Lists questions as an accordion: a press on a question shows its answer beneath it and closes
 * the one that was open before. The list holds a single open position and tells each row only
 * whether it is the open one and what a press does, so rows have no state of their own. Answers
 * are filtered by their `showCustomerReceipt` flag first, which means the position counts the rows
 * shown and not the entries of `answers`.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { column } from '#/K3VBaseModule/UI/Theme/column';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';

const ids = { screenName: 'additional_info', id: 'Unable_To_Reach_TA_Text' };

interface AnswerRowProps {
  readonly answer: CustomFieldAnswer;
  readonly isOpen: boolean;
  readonly onPress: () => void;
}

/**
 * The answer is mounted only while the row is open, and it stands outside the touchable, so a
 * press on the answer does not fold it again.
 */
function AnswerRow({ answer: { label, value }, isOpen, onPress }: AnswerRowProps) {
  const styles = useStyles();
  const { black, smoothDark } = useColors();
  return (
    <>
      <K3VTouchableOpacity aria-expanded={isOpen} style={styles.row} onPress={onPress}>
        <K3VText style={styles.question}>{label}</K3VText>
        <K3VIcon
          icon={isOpen ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
          size={24}
          color={black}
        />
      </K3VTouchableOpacity>
      {isOpen && (
        <K3VText {...ids} style={styles.answer}>
          {value}
        </K3VText>
      )}
      <K3VDivider color={smoothDark} />
    </>
  );
}

interface AnswerRowsProps {
  readonly answers: readonly CustomFieldAnswer[];
  readonly heading?: string | undefined;
}

/** The takeaway's questions; one at a time shows its answer. */
export function AnswerRows({ answers, heading }: AnswerRowsProps) {
  const styles = useStyles();
  // Position in the filtered list, or -1 for none, which no row can have. With row 0 open, a press
  // on row 2 stores 2, and a second press on row 2 stores -1. As it is a position and not an id, a
  // change of `answers` leaves the same position open, whichever question then stands there.
  const [open, setOpen] = useState(-1);
  return (
    <ScrollView
      style={styles.list}
      contentContainerStyle={styles.column}
      showsVerticalScrollIndicator={false}
    >
      {heading && (
        <K3VText role="heading" aria-level={1} style={styles.heading}>
          {heading}
        </K3VText>
      )}
      {answers
        .filter(({ showCustomerReceipt }) => boolValue(showCustomerReceipt))
        .map((answer, at) => (
          <AnswerRow
            key={at}
            answer={answer}
            isOpen={open === at}
            onPress={() => setOpen(open === at ? -1 : at)}
          />
        ))}
    </ScrollView>
  );
}

/**
 * The 15 of padding below a question belongs to its press area. The answer's margin of -15 cancels
 * it and its own top padding of 10 sets the gap, so change the row's `paddingVertical` and that
 * margin together.
 */
const useStyles = makeStyles((colors) => ({
  list: { flexGrow: 1, flexShrink: 1, backgroundColor: colors.white },
  column: { ...column, paddingHorizontal: 16 },
  heading: { ...typography('BOLD', 28), paddingTop: 32, paddingBottom: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 15,
  },
  question: { ...typography('SEMI_BOLD', 14, 20), flex: 1, color: colors.textMain },
  // Close to its question.
  answer: {
    ...typography('REGULAR', 12, 17),
    marginTop: -15,
    marginBottom: 15,
    paddingTop: 10,
    color: colors.textGrey,
  },
}));
