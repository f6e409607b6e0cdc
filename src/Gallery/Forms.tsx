/*
 * Shows the kit's text inputs, check boxes, radio buttons and dropdowns in their usual states.
 * Some examples are controlled by local state and react to the user, while others have only a
 * default or a fixed value, to hold one state still. Nothing is submitted or checked: the error on
 * the postcode, for example, is simply passed in. Checkboxes and radio buttons share one flag, so
 * a press on one changes the others as well.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CHECKBOX_STATUS } from '#/AppModules/HomeModule/HomeConstants';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VCheckBox } from '#/K3VBaseModule/UI/CustomUI/K3VCheckBox/K3VCheckBox';
import { K3VDropdown } from '#/K3VBaseModule/UI/CustomUI/K3VDropdown/K3VDropdown';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VRadioButton } from '#/K3VBaseModule/UI/CustomUI/K3VRadioButton/K3VRadioButton';
import { K3VRadioIcon } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/K3VRadioIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { RadioButton } from '#/K3VBaseModule/UI/CustomUI/RadioButton/RadioButton';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Section, State } from './Section';

/**
 * The smallest form of a dropdown entry: 'LIVE' becomes { key: 'LIVE' }, with no label, so the
 * example shows how an entry looks with its key alone.
 */
const HOSTS = ['LIVE', 'SIT', 'QA'].map((key) => ({ key }));
/**
 * Entries with a label that differs from the key. '18:30' becomes { key: '18:30', label: 'Today,
 * 18:30', disabled: true }; the other five get disabled: false. Six entries are there to go with
 * the limited height of the list.
 */
const TIMES = ['18:00', '18:30', '19:00', '19:30', '20:00', '20:30'].map((key) => ({
  key,
  label: `Today, ${key}`,
  disabled: key === '18:30',
}));

/**
 * Every state below is independent of the others except isChecked, which several sections read.
 */
export function Forms() {
  // Needed for the search field's border and the dropdown icon's tint, which are passed as plain
  // styles and wouldn't follow the theme otherwise.
  const colors = useColors();
  // Controls only the first input. The others that show a text use defaultValue and keep what is
  // typed to themselves.
  const [text, setText] = useState('');
  // Starts hidden. Icon and spoken label name what a press will do, not the present state: while
  // the password is hidden, the open eye and 'Show password' are displayed.
  const [isHidden, setIsHidden] = useState(true);
  // Drawn as it is and negated in each pair, so exactly one of Medium and Large is chosen, and
  // likewise for the two RadioButtons. The disabled examples don't depend on it.
  const [isChecked, setIsChecked] = useState(true);
  // Has to be a key of HOSTS. The dropdown reports the whole entry, of which only the key is kept.
  const [host, setHost] = useState('SIT');
  // Starts on an entry that can be chosen; '18:30' is the disabled one.
  const [time, setTime] = useState('18:00');
  // One handler for all: pressing the option that is already chosen flips the pair too, since it
  // doesn't look at which one was pressed.
  const toggle = () => setIsChecked(!isChecked);
  // K3VRadioIcon takes a CHECKBOX_STATUS where K3VRadioButton takes a boolean, hence the
  // conversion for Delivery. Collection passes no status, to show the default. The last two
  // dropdowns ignore a selection, so their value stays fixed.
  return (
    <>
      <Section title="K3VMUITextInput">
        <K3VMUITextInput label="First name" value={text} onChangeText={setText} />
        <K3VMUITextInput label="Email" defaultValue="rosa@example.test" isOutlined required />
        <K3VMUITextInput label="Mobile" prefixTxt="+44" isOutlined keyboardType="phone-pad" />
        <K3VMUITextInput
          label="Password"
          isOutlined
          isPasswordField
          defaultValue="tomatoes"
          secureTextEntry={isHidden}
          renderRightAccessory={() => (
            <K3VIcon
              icon={isHidden ? FONT_ICON.EYE_OPEN : FONT_ICON.EYE_CLOSE}
              size={22}
              aria-label={isHidden ? 'Show password' : 'Hide password'}
              onPress={() => setIsHidden(!isHidden)}
            />
          )}
        />
        <K3VMUITextInput
          label="Postcode"
          defaultValue="SW1"
          isOutlined
          error="invalid"
          errorText="Enter a full postcode, like SW1A 1AA"
        />
        <K3VMUITextInput label="Country" defaultValue="United Kingdom" isOutlined disabled />
      </Section>
      <Section title="K3VTextInput">
        <K3VTextInput
          aria-label="Search"
          placeholder="Search for a dish"
          style={{ padding: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.borderColor }}
        />
      </Section>
      <Section title="K3VCheckBox">
        <K3VCheckBox label="Add cutlery" status={isChecked} onPress={toggle} />
        <K3VCheckBox label="Send me offers" status={!isChecked} onPress={toggle} />
        <K3VCheckBox label="Not available today" status disabled />
      </Section>
      <Section title="K3VRadioButton, K3VRadioIcon, RadioButton">
        <K3VRadioButton label="Medium" status={isChecked} onPress={toggle} />
        <K3VRadioButton label="Large" status={!isChecked} onPress={toggle} />
        <View style={{ flexDirection: 'row' }}>
          <K3VRadioIcon
            aria-label="Delivery"
            status={isChecked ? CHECKBOX_STATUS.CHECKED : CHECKBOX_STATUS.UNCHECKED}
            onPress={toggle}
          />
          <K3VRadioIcon aria-label="Collection" onPress={toggle} />
          <K3VRadioIcon
            aria-label="Eat in"
            status={CHECKBOX_STATUS.CHECKED}
            disabled
            showDisabledColor
          />
        </View>
        <RadioButton checked={isChecked} onPress={toggle}>
          <K3VText>Highest rating first</K3VText>
        </RadioButton>
        <RadioButton checked={!isChecked} onPress={toggle}>
          <K3VText>Newest first</K3VText>
        </RadioButton>
      </Section>
      <Section title="K3VDropdown">
        <K3VDropdown
          aria-label="Environment"
          inputData={HOSTS}
          value={host}
          onSelected={({ key }) => setHost(key)}
        />
        <State name="label, disabled entries, maxHeight">
          <K3VDropdown
            aria-label="Time"
            inputData={TIMES}
            value={time}
            maxHeight={200}
            onSelected={({ key }) => setTime(key)}
          />
        </State>
        <State name="iconStyle">
          <K3VDropdown
            inputData={HOSTS}
            value="QA"
            iconStyle={{ width: 28, height: 28, tintColor: colors.primaryColor }}
            onSelected={() => undefined}
          />
        </State>
        <State name="disabled">
          <K3VDropdown inputData={HOSTS} value="LIVE" disabled onSelected={() => undefined} />
        </State>
      </Section>
    </>
  );
}
