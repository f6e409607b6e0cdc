import { View } from 'react-native';
import { VIEW_ID } from '#/AppModules/SupportModule/SupportConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { K3VTouchableWithoutFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableWithoutFeedback/K3VTouchableWithoutFeedback';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { removeEmptySpaceFormStart } from '#/K3VBaseModule/Utils/InputText';
import type { CancelReason } from '../../Utils/helpOptions';

interface CancelReasonRowProps {
  readonly reason: CancelReason;
  readonly isChosen: boolean;
  readonly typed: string;
  readonly onChoose: (reason: CancelReason) => void;
  readonly onType: (text: string) => void;
}

/** A reason to cancel; the last one asks for the customer's own words. */
export function CancelReasonRow(props: CancelReasonRowProps) {
  const { reason, isChosen, typed, onChoose, onType } = props;
  const { title, isTextFieldAvailable } = reason;
  const { CANCEL_ORDER_TEXT: screenName } = useTexts();
  const styles = useStyles();
  const { primaryColor, iconColor } = useColors();
  return (
    <>
      <K3VTouchableWithoutFeedback
        screenName={screenName}
        id={VIEW_ID.CANCEL_REASON_CLICKED}
        role="radio"
        aria-checked={isChosen}
        style={styles.row}
        onPress={() => onChoose(reason)}
      >
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.CANCEL_REASON_TEXT}${title}`}
          style={styles.title}
        >
          {title}
        </K3VText>
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.RADIO_BUTTON}
          icon={isChosen ? FONT_ICON.RADIO_BUTTON_SELECTED : FONT_ICON.RADIO_BUTTON_UNSELECTED}
          size={22}
          color={isChosen ? primaryColor : iconColor}
        />
      </K3VTouchableWithoutFeedback>
      {isChosen && isTextFieldAvailable && (
        <View style={styles.own}>
          <K3VTextInput
            screenName={screenName}
            id={VIEW_ID.INSTRUCTION_TEXT_INPUT}
            aria-label={title}
            autoFocus
            multiline
            autoCorrect
            value={typed}
            onChangeText={(text) => onType(removeEmptySpaceFormStart(text))}
            style={styles.input}
          />
        </View>
      )}
      <K3VDivider color={styles.line.color} />
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  title: { ...typography('REGULAR', 16, 22), flexShrink: 1 },
  own: { paddingHorizontal: 20, paddingBottom: 16 },
  input: {
    minHeight: 96,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor,
    textAlignVertical: 'top',
  },
  line: { color: colors.smoothDark },
}));
