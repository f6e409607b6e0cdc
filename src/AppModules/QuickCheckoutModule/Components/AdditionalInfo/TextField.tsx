/*
 * Draws one typed answer, with its height, its length limit and a notice of the signs that were
 * left out. Each change goes two ways: the raw text stays here for the notice, and the same text
 * goes to the parent, which stores a formatted form and passes it back as the field's value.
 * Leaving the field tells the parent to check again.
 */
import { useState } from 'react';
import { Input } from '#/AppModules/AddressModule/Components/Input';
import { everyMatchOf, formatDynamicField } from '#/AppModules/AuthModule/Utils/nameRules';
import { calculateTextInputHeight } from '#/AppModules/BasketModule/Utils/customFields';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { useLeftOut } from '#/K3VBaseModule/Utils/useLeftOut';
import { useAdditionalInfoStyle } from './additionalInfoStyle';
import { type FieldProps, SCREEN } from './FieldParts';

const LOWEST = 40;
const HIGHEST = 120;

interface TextFieldProps extends FieldProps {
  readonly onChangeText: (text: string) => void;
  readonly onLeave: () => void;
}

/** A typed answer. Only a field that says so grows with its lines. */
export function TextField({ field, error, onChangeText, onLeave }: TextFieldProps) {
  const styles = useAdditionalInfoStyle();
  const { white } = useColors();
  // The lowest height stands until the input first reports the size of its content.
  const [contentHeight, setContentHeight] = useState(LOWEST);
  const { value, label, length, inputFieldType, description, multiline, regex } = field;
  const refused = everyMatchOf(regex);
  // The raw text is needed beside the value: refused signs are already gone from what is stored,
  // so they could not be named from there.
  const [typed, setTyped] = useState('');
  const leftOut = useLeftOut(typed, refused);
  // A computed height of 150 is cut to 120. Where multiline is undefined the input still accepts
  // lines, but stays 40 high.
  const height = multiline
    ? Math.min(calculateTextInputHeight(value, contentHeight), HIGHEST)
    : LOWEST;
  return (
    <>
      <Input
        screenName={SCREEN}
        id={String(field.id)}
        label={label}
        required={field.required}
        value={value ?? ''}
        multiline={multiline !== false}
        leftOut={leftOut}
        maxLength={Number(length) || undefined}
        lengthOf={(text) => formatDynamicField(text, regex).length}
        keyboardType={inputFieldType === 'NUMBER' ? 'numeric' : 'default'}
        autoCapitalize="sentences"
        autoCorrect={false}
        returnKeyType="done"
        error={error}
        errorText={error}
        surfaceColor={white}
        inputStyle={{ height, paddingVertical: 9 }}
        onContentSizeChange={({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height)}
        onChangeText={(text) => {
          setTyped(text);
          onChangeText(text);
        }}
        onBlur={onLeave}
      />
      {description ? (
        <K3VText screenName={SCREEN} id="text_wrapper_description" style={styles.note}>
          {description}
        </K3VText>
      ) : null}
    </>
  );
}
