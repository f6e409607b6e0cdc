/*
 * Draws one text field of the booking form, chosen by `field`. `INPUTS` holds the test id and the
 * keyboard settings for each field, and `BookingField` lays these over the props that the fields
 * share. It keeps no text of its own: typing goes out through `onType` and comes back as `value`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { NAME_INPUT } from '#/AppModules/AuthModule/Utils/nameRules';
import {
  K3VMUITextInput,
  type K3VMUITextInputProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { useGrowingBox } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/useGrowingBox';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';
import { plainKeyboard } from '#/K3VBaseModule/Utils/plainKeyboard';
import { SCREEN_NAME, VIEW_ID } from '../TableReservationConstants';
import type { TextField } from '../Utils/bookingForm';

interface BookingFieldProps {
  readonly field: TextField;
  readonly label: string;
  readonly value: string;
  readonly isWrong?: boolean;
  readonly errorText?: string;
  /**
   * Receives the field's name too, so one stable function can serve the whole form and `memo` can
   * skip the fields that did not change.
   */
  readonly onType: (field: TextField, text: string) => void;
}

const LONGEST = 160;

/**
 * Gives back a function, so `plainKeyboard()` is asked at each drawing and not once at load. Keys
 * after the spread win over those of `NAME_INPUT`.
 */
const nameInput = (autoComplete: 'given-name' | 'family-name') => (): K3VMUITextInputProps => ({
  ...NAME_INPUT,
  autoComplete,
  autoCapitalize: 'words',
  keyboardType: plainKeyboard(),
  maxLength: LONGEST,
});

/**
 * The `Record` type makes a new `TextField` without an entry here a compile error.
 */
const INPUTS: Readonly<Record<TextField, { id: string; input: () => K3VMUITextInputProps }>> = {
  firstName: { id: VIEW_ID.FIRST_NAME, input: nameInput('given-name') },
  lastName: { id: VIEW_ID.LAST_NAME, input: nameInput('family-name') },
  emailId: {
    id: VIEW_ID.EMAIL_ID,
    input: () => ({
      autoComplete: 'email',
      autoCapitalize: 'none',
      keyboardType: 'email-address',
      maxLength: LONGEST,
    }),
  },
  noOfPersons: {
    id: VIEW_ID.NO_OF_PEOPLE,
    // Two characters allow 99 people at most.
    input: () => ({ keyboardType: 'numeric', maxLength: 2 }),
  },
  comments: {
    id: VIEW_ID.COMMENTS,
    input: () => ({
      multiline: true,
      autoCorrect: true,
      autoCapitalize: 'words',
      keyboardType: plainKeyboard(),
      maxLength: LONGEST,
    }),
  },
};

/** A text field of the booking form. */
export const BookingField = memo(function BookingField(props: BookingFieldProps) {
  const { field, isWrong = false } = props;
  const { id, input } = INPUTS[field];
  const isComment = field === 'comments';
  // A hook can't be called conditionally, so the box is made for the other fields too, but its
  // props are spread for the comments alone.
  const commentBox = useGrowingBox(isIOS() ? 60 : 40);
  // Order matters among the props: the field's settings override the shared ones before them, and
  // `onChangeText` comes last so that no spread can replace it.
  return (
    <View style={{ marginBottom: 16 }}>
      <K3VMUITextInput
        isOutlined
        isPasswordField
        required={!isComment}
        screenName={SCREEN_NAME.TABLE_RESERVATION}
        id={id}
        label={props.label}
        value={props.value}
        error={isWrong}
        errorText={props.errorText}
        {...input()}
        {...(isComment && commentBox)}
        onChangeText={(text) => props.onType(field, text)}
      />
    </View>
  );
});
