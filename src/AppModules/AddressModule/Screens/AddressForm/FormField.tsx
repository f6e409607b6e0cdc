/*
 * Draws the two kinds of form input: delivery instructions and ordinary address fields. Both get
 * their key, name, driver note and ref callback from useField, and both report typing as an
 * updater passed to change. An address field with suggestions shows chips first and adds a text
 * input only for a custom label. Both components are memoized, so they rely on receiving plain
 * values and stable callbacks.
 */
import { memo, useCallback, useEffect, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Grid } from '#/K3VBaseModule/UI/CustomUI/Grid/Grid';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { useLeftOut } from '#/K3VBaseModule/Utils/useLeftOut';
import type { AddressFieldSpec } from '../../AddressConfigModels';
import {
  flatExcludeSelector,
  selectDeliveryInstructionsMaxLimits,
} from '../../AddressConfigSelectors';
import { labelSuggestions } from '../../AddressConstants';
import { FullWidthFields, SCREEN_NAME, VIEW_ID } from '../../AddressViewConstants';
import { DeliveryInstructionsInput } from '../../Components/DeliveryInstructionsInput';
import { Input } from '../../Components/Input';
import { NOT_IN_FLAT } from '../../Utils/formFields';
import { changeField, changeInstructions } from './addressForm';
import { keysOf } from './fields';
import { LabelChips } from './LabelChips';
import type { ChangeForm } from './useAddressForm';
import { HALF_WHEN_WIDE, useFormStyles } from './useFormStyles';
import type { Inputs } from './useInputs';

interface FieldProps {
  readonly field: AddressFieldSpec;
  readonly value: string;
  readonly change: ChangeForm;
  readonly inputs: Inputs;
}

/**
 * hasError is decided by the parent, which knows about save attempts; the field only picks the
 * wording.
 */
interface AddressFieldProps extends FieldProps {
  readonly hasError: boolean;
  readonly autoFocus: boolean;
}

const { Home, Office, Other } = labelSuggestions;

function useField({ field, inputs }: FieldProps) {
  const texts = useTexts();
  // A field may cover several keys. The first one stands for the whole field when its input is
  // registered and focused.
  const [key = ''] = keysOf(field);
  return {
    key,
    name: texts.findText(field.label) ?? field.label,
    driverNote: isCustomerApp()
      ? texts.DELIVERY_INSTRUCTION_NOTE_FOR_CLIENT
      : texts.DELIVERY_INSTRUCTION_NOTE_FOR_FRANCHISE,
    hold: useCallback((input: TextInputInstance | null) => inputs.hold(key, input), [inputs, key]),
  };
}

/**
 * The length limit comes from the store instead of the field spec.
 */
export const InstructionsField = memo(function InstructionsField(props: FieldProps) {
  const { value, change } = props;
  const styles = useFormStyles();
  const { name, driverNote, hold } = useField(props);
  const maxLength = useAppSelector(selectDeliveryInstructionsMaxLimits);
  return (
    <Grid.Column size={12}>
      <DeliveryInstructionsInput
        labelName={name}
        noteText={driverNote}
        value={value}
        maxLength={maxLength}
        textInputStyle={styles.instructions}
        inputRef={hold}
        onChange={(text) => change((form) => changeInstructions(form, text))}
      />
    </Grid.Column>
  );
});

export const AddressField = memo(function AddressField(props: AddressFieldProps) {
  const { field, value, hasError, autoFocus, change, inputs } = props;
  const styles = useFormStyles();
  const texts = useTexts();
  const { key, name, driverNote, hold } = useField(props);
  const flatExclude = useAppSelector(flatExcludeSelector);
  // A single key on the exclude list takes the whole field out of the flat group.
  const isInFlat = !keysOf(field).some((one) => flatExclude.includes(one));
  const leftOut = useLeftOut(value, isInFlat ? NOT_IN_FLAT : undefined);
  // Counts presses on the Other chip; 0 means that chip isn't active. Focusing the input raises 0
  // to 1, so a saved label such as "Gym" keeps its input open even while its text is being erased.
  const [otherPresses, setOtherPresses] = useState(0);
  // Focus has to wait for this effect, because the first press on Other is what makes the input
  // appear. A second press turns 1 into 2 and so focuses the input again.
  useEffect(() => {
    if (otherPresses > 0) inputs.focus(key);
  }, [otherPresses, inputs, key]);

  const { suggestions, modified_ui: hasHeadingOnly, onChangeCheck: isPostcode, required } = field;
  // Text that is neither empty nor one of the two fixed labels must be custom. The press count
  // covers the rest: with Other pressed, an empty value or a typed "Home" doesn't close the input.
  const isCustom = otherPresses > 0 || !['', Home, Office].includes(value);
  const label = required ? `${name} ${texts.ADDRESS_REQUIRED}` : name;
  // A postcode with text in it is called invalid, an empty one missing. Other fields get the
  // missing text in both cases.
  const complaint = isPostcode && value ? texts.ADDRESS_VALID_ERROR : texts.ADDRESS_MANDATORY_ERROR;

  const type = (text: string) => change((form) => changeField(form, field, text));
  // Other starts from an empty value and opens the input. Another word is stored as it is and
  // resets the count to 0, which hides the input again.
  function pressChip(word: string) {
    setOtherPresses(word === Other ? otherPresses + 1 : 0);
    type(word === Other ? '' : word);
  }

  return (
    <Grid.Column size={FullWidthFields.includes(key) ? 12 : HALF_WHEN_WIDE}>
      {(suggestions || hasHeadingOnly) && (
        <K3VText style={[styles.heading, hasHeadingOnly && styles.headingOfInput]}>{name}</K3VText>
      )}
      {suggestions?.length ? (
        <LabelChips name={name} selected={isCustom ? Other : value} onPress={pressChip} />
      ) : null}
      {(!suggestions || isCustom) && (
        <Input
          screenName={SCREEN_NAME.ADD_ADDRESS}
          id={field.label + VIEW_ID.TEXT_INPUT}
          label={hasHeadingOnly ? undefined : label}
          aria-label={label}
          value={value}
          error={hasError}
          errorText={texts.formatString(complaint, name)}
          leftOut={leftOut}
          helperText={field.label === 'INSTRUCTION_FOR_DELIVERY_PERSON' ? driverNote : undefined}
          autoFocus={autoFocus}
          autoCorrect={false}
          handleDuplicates={isPostcode && isAndroid()}
          inputRef={hold}
          style={suggestions && styles.inputUnderChips}
          onChangeText={type}
          onFocus={() => suggestions && setOtherPresses((presses) => presses || 1)}
        />
      )}
    </Grid.Column>
  );
});
