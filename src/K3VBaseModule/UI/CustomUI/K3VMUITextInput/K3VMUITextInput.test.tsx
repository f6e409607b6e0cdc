import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { K3VMUITextInput } from './K3VMUITextInput';

const REFUSED = /[^A-Za-z ]/g;

/** Holds what it takes of a text, as the forms do. */
function NameField({ error }: { readonly error?: string }) {
  const [name, setName] = useState('');
  return (
    <K3VMUITextInput
      label="Name"
      value={name}
      refuses={REFUSED}
      error={error}
      errorText={error}
      onChangeText={(text) => setName(text.replace(REFUSED, '').replace(/ +/g, ' '))}
    />
  );
}

const field = () => screen.getByLabelText('Name');

it('tells which signs it can’t take, also where it is wrong, until the next text', () => {
  const { rerender } = render(<NameField />);
  fireEvent.changeText(field(), 'Li 雷');
  screen.getByText(/Latin letters.*: 雷$/);
  expect(field().props['aria-invalid']).toBeUndefined();
  rerender(<NameField error="Too short" />);
  screen.getByText(/Latin letters.*: 雷$/);
  fireEvent.changeText(field(), 'Li4');
  expect(screen.queryByText(/Latin letters/)).toBeNull();
  screen.getByText('Too short');
});

it('keeps both blanks where a word was taken out, until it is left', () => {
  render(<NameField />);
  fireEvent.changeText(field(), 'Anna  Maria');
  expect(field().props.value).toBe('Anna  Maria');
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('Anna Maria');
  // Coming back must not change the text under the cursor.
  fireEvent(field(), 'focus');
  expect(field().props.value).toBe('Anna Maria');
});
