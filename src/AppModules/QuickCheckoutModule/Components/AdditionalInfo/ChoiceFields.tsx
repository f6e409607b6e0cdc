/*
 * Draws the questions that are answered by picking: radio buttons, tick boxes and a dropdown list.
 * None of them keeps the choice itself; a press hands the whole option to onChoose, and the new
 * selection comes back through the field. They share one way to report a missing answer, which
 * ties a control to the form for focus and to the error line below it by id. That id must reach
 * both the control and FieldNotes, or the two are no longer linked.
 */
import { useId, useRef } from 'react';
import { View } from 'react-native';
import type { CustomFieldOption } from '#/AppModules/BasketModule/CustomFieldModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VCheckBox } from '#/K3VBaseModule/UI/CustomUI/K3VCheckBox/K3VCheckBox';
import { errorNote } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FieldError';
import {
  K3VPopupMenu,
  type PopupMenuHandle,
} from '#/K3VBaseModule/UI/CustomUI/K3VPopupMenu/K3VPopupMenu';
import { RadioMark } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/RadioMark';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useFormControl } from '#/K3VBaseModule/UI/Form/Form';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { arrowsChoose } from '#/platform/ui/roleKeys';
import { useAdditionalInfoStyle } from './additionalInfoStyle';
import { FieldNotes, type FieldProps, LabelElement, SCREEN } from './FieldParts';

/**
 * The parent decides what a pick means: for a tick box it toggles the option, for the other two it
 * replaces the answer.
 */
interface ChoiceProps extends FieldProps {
  readonly onChoose: (option: CustomFieldOption) => void;
}

/**
 * The greatest height of the open list, not a fixed one; fewer options take less room.
 */
const LIST_HEIGHT = 300;
const LIST_IDS = { screenName: SCREEN, item: 'dropdown_item', text: 'dropdown_item_text' };

/**
 * An id of 0 is kept, as only null and undefined fall back to the position. Three options without
 * ids get the keys 0, 1 and 2, which hold as long as their order does. A field without options
 * gives an empty list.
 */
const keyed = (options: readonly CustomFieldOption[] | undefined) =>
  (options ?? []).map((option, at) => ({ option, key: String(option.id ?? at) }));

/** Props for the first control of a question: it takes the focus when the answer lacks. */
function useComplaint(error: string | undefined) {
  // Unique to each mounted question, so two questions of the same kind don't point at each other's
  // error line.
  const errorId = useId();
  // The form learns from isWrong which controls to lead to when it refuses; the ref gives it the
  // control to focus.
  const ref = useFormControl({ isWrong: Boolean(error) });
  // Without an error the spread adds nothing, so the control doesn't refer to a line that
  // FieldNotes leaves out.
  return { errorId, control: { ref, ...(error && errorNote(errorId, error)) } };
}

export function RadioButton({ field, error, onChoose }: ChoiceProps) {
  const styles = useAdditionalInfoStyle();
  // Spread on the first option alone. A ref shared by all of them would end up on the last, and
  // the focus would land at the end of the group.
  const { errorId, control } = useComplaint(error);
  return (
    <View {...setTestId(SCREEN, 'radio_view')} role="radiogroup" aria-label={field.label}>
      <LabelElement field={field} />
      <View {...setTestId(SCREEN, 'radio_button')}>
        {keyed(field.options).map(({ option, key }, at) => (
          <K3VTouchableOpacity
            key={key}
            {...(at === 0 && control)}
            screenName={SCREEN}
            id="radio_button_wrapper"
            role="radio"
            {...arrowsChoose}
            aria-checked={Boolean(option.isSelected)}
            style={styles.option}
            onPress={() => onChoose(option)}
          >
            <View {...setTestId(SCREEN, 'radio_button_view')}>
              <RadioMark
                screenName={SCREEN}
                id="radio_icon"
                isChecked={Boolean(option.isSelected)}
                style={styles.radio}
              />
            </View>
            <K3VText screenName={SCREEN} id="radio_text" style={styles.optionText}>
              {option.label}
            </K3VText>
          </K3VTouchableOpacity>
        ))}
      </View>
      <FieldNotes field={field} error={error} kind="radio" errorId={errorId} />
    </View>
  );
}

/**
 * Several options may be ticked at once, each with its own isSelected, so the group has no single
 * chosen value as the dropdown has. The error belongs to the group as a whole, though its control
 * props sit on the first box.
 */
export function CheckBoxes({ field, error, onChoose }: ChoiceProps) {
  const styles = useAdditionalInfoStyle();
  const { errorId, control } = useComplaint(error);
  return (
    <View {...setTestId(SCREEN, 'checkbox_view')} role="group" aria-label={field.label}>
      <LabelElement field={field} />
      {keyed(field.options).map(({ option, key }, at) => (
        <View key={key} {...setTestId(SCREEN, 'checkbox_label_view')}>
          <K3VCheckBox
            {...(at === 0 && control)}
            screenName={SCREEN}
            id="checkbox"
            size={25}
            status={option.isSelected}
            label={option.label}
            textstyle={[styles.optionText, { paddingLeft: 8 }]}
            style={styles.option}
            onPress={() => onChoose(option)}
          />
        </View>
      ))}
      <FieldNotes field={field} error={error} kind="checkbox" errorId={errorId} />
    </View>
  );
}

/** One of many: the box shows the chosen option, else what the takeaway has written there. */
export function Dropdown({ field, error, onChoose }: ChoiceProps) {
  const styles = useAdditionalInfoStyle();
  const colors = useColors();
  const texts = useTexts();
  // Joins the button to the menu: a press on the button calls show(), and the pick comes back
  // through onSelected.
  const menu = useRef<PopupMenuHandle>(null);
  // The button takes the focus and the error here, as the options aren't on the page until the
  // menu opens.
  const { errorId, control } = useComplaint(error);
  const { options = [], selectedValue, selectedLabel, placeholder, label } = field;
  // The check for undefined matters before anything is chosen: selectedValue is undefined then,
  // and would otherwise match the first option that has no value. Values are compared strictly, so
  // the number 1 doesn't match the text '1'.
  const chosen = options.find(({ value }) => value !== undefined && value === selectedValue);
  // The stored label stands in when no option matches or the match has no label. If that is
  // missing too, shown stays undefined and the button falls back to the placeholder in its grey
  // style.
  const shown = chosen?.label ?? selectedLabel;
  // The menu entries carry the option beside its label, so onChoose gets the full object and
  // needn't search for it by text. The button's spoken label joins the question with the answer or
  // the placeholder, because the visible text alone doesn't say what is asked.
  return (
    <View>
      <LabelElement field={field} />
      <K3VPopupMenu
        ref={menu}
        selector
        value={shown ?? ''}
        inputData={options.map((option) => ({ key: option.label ?? '', option }))}
        onSelected={({ option }) => onChoose(option)}
        itemIds={LIST_IDS}
        style={{ maxHeight: LIST_HEIGHT }}
        menuItemTextStyle={{ color: colors.black }}
        markedRowStyle={{ backgroundColor: colors.primaryColor }}
        markedTextStyle={{ color: colors.buttonTextColor }}
        selectorImageStyle={{ color: colors.buttonTextColor }}
        aria-label={label}
        button={
          <K3VTouchableOpacity
            {...control}
            screenName={SCREEN}
            id="dropdown_view"
            aria-label={texts.formatString(texts.LABELLED, label ?? '', shown ?? placeholder ?? '')}
            {...{ 'aria-haspopup': 'dialog' }}
            style={[styles.dropdown, Boolean(error) && styles.wrong]}
            onPress={() => menu.current?.show()}
          >
            <K3VText style={[styles.optionText, !shown && styles.placeholder]}>
              {shown ?? placeholder}
            </K3VText>
            <K3VIcon icon={FONT_ICON.ARROW_DOWN} size={20} color={colors.textGrey} />
          </K3VTouchableOpacity>
        }
      />
      <FieldNotes field={field} error={error} kind="dropdown" errorId={errorId} />
    </View>
  );
}
