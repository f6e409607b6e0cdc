import { fireEvent, render, screen } from '@testing-library/react-native/pure';
import { useState } from 'react';
import { TextField } from './index';

function Search() {
  const [text, setText] = useState('');
  return <TextField aria-label={`search for ${text}`} value={text} onChangeText={setText} />;
}

test('an iPhone’s thin blank between the syllables of a Chinese word stays while it is written', async () => {
  await render(<Search />);
  const field = screen.getByLabelText(/^search/);
  await fireEvent.changeText(field, 'ni\u2006hao');
  expect(screen.getByLabelText('search for ni hao').props.value).toBe('ni\u2006hao');
  await fireEvent(field, 'blur');
  expect(field.props.value).toBe('ni hao');
});
