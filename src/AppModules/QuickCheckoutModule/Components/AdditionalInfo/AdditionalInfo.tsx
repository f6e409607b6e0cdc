/*
 * Draws the enabled and visible questions held in the basket state and writes each edit back
 * there. A handler reads the current list from the store, builds a changed copy, validates the
 * whole of it, and dispatches fields, answers and errors in one action; the page is then drawn
 * from the store again. No answer lives in component state here, so drawing and checking work from
 * the same list. Errors are worked out on each edit but reach a field only while
 * showCustomFieldErrors is set.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { formatDynamicField } from '#/AppModules/AuthModule/Utils/nameRules';
import { updateCustomFields } from '#/AppModules/BasketModule/BasketCheckoutActions';
import type { CustomField, CustomFieldOption } from '#/AppModules/BasketModule/CustomFieldModels';
import { extractLabelAndValue, validateFields } from '#/AppModules/BasketModule/Utils/customFields';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { CUSTOM_CHECKOUT_FIELD_TYPES } from '../../QuickCheckoutConstants';
import { populateFieldsToMakeVisible } from '../../Utils/customFieldChoice';
import { useAdditionalInfoStyle } from './additionalInfoStyle';
import { CheckBoxes, Dropdown, RadioButton } from './ChoiceFields';
import { type FieldProps, keyOfField, SCREEN } from './FieldParts';
import { TextField } from './TextField';

const { TEXT, RADIO, CHECKBOX, DROPDOWN } = CUSTOM_CHECKOUT_FIELD_TYPES;

type Fields = readonly CustomField[];

/** Each edit stores the questions, the answers drawn from them, and what is still missing. */
function useAnswers() {
  const store = useAppStore();
  // Read when a handler runs, not by subscription: the edit starts from the latest list, and a
  // field isn't drawn again because another one changed. A list not loaded yet counts as empty.
  const held = () => store.getState().basketState.custom_fields ?? [];
  function write(actualData: Fields) {
    // The whole list is checked, as one answer can change which other questions count. No keys in
    // the result means that nothing is missing.
    const errors = validateFields(actualData);
    const isComplete = Object.keys(errors).length === 0;
    const customerResponse = extractLabelAndValue(actualData);
    store.dispatch(updateCustomFields({ actualData, customerResponse }, isComplete, errors));
  }
  // Fields that don't match pass through as the same objects, which the memo on Field relies on to
  // skip them.
  const change = (field: CustomField, edit: (field: CustomField) => CustomField) =>
    write(held().map((other) => (keyOfField(other) === keyOfField(field) ? edit(other) : other)));

  return {
    // Writes the list unchanged, so that leaving a text field brings its errors up to date.
    recheck: () => write(held()),
    type: (field: CustomField, text: string) =>
      change(field, (edited) => ({ ...edited, value: formatDynamicField(text, field.regex) })),
    choose: (field: CustomField, { label = '', value }: CustomFieldOption) =>
      write(populateFieldsToMakeVisible(held(), { field, label, value })),
    // Options are told apart by label alone, so labels within one field have to differ. A second
    // tick takes the first one back.
    tick: (field: CustomField, { label }: CustomFieldOption) =>
      change(field, (edited) => ({
        ...edited,
        options: edited.options?.map((option) =>
          option.label === label ? { ...option, isSelected: !option.isSelected } : option,
        ),
      })),
  };
}

/** A key changes one field, and only that one is drawn again. */
const Field = memo(({ field, error }: FieldProps) => {
  const { recheck, type, choose, tick } = useAnswers();
  const shared = { field, error };
  switch (field.type) {
    case TEXT:
      return <TextField {...shared} onChangeText={(text) => type(field, text)} onLeave={recheck} />;
    case RADIO:
      return <RadioButton {...shared} onChoose={(option) => choose(field, option)} />;
    case DROPDOWN:
      return <Dropdown {...shared} onChoose={(option) => choose(field, option)} />;
    case CHECKBOX:
      return <CheckBoxes {...shared} onChoose={(option) => tick(field, option)} />;
    default:
      return null;
  }
});

/** The takeaway's own questions. */
export function AdditionalInfo() {
  const styles = useAdditionalInfoStyle();
  const fields = useAppSelector(({ basketState }) => basketState.custom_fields);
  const errors = useAppSelector(({ basketState }) =>
    basketState.showCustomFieldErrors ? basketState.customFieldErrors : undefined,
  );
  return (
    <View style={styles.fields}>
      {fields
        ?.filter(({ isEnabled, isVisible }) => isEnabled && isVisible)
        .map((field) => {
          // One key does three jobs: it identifies the row for React, is the id that a browser
          // scrolls to, and finds the error of the field.
          const key = keyOfField(field);
          return (
            <View key={key} id={key} {...setTestId(SCREEN, key)}>
              <Field field={field} error={errors?.[key]} />
            </View>
          );
        })}
    </View>
  );
}
