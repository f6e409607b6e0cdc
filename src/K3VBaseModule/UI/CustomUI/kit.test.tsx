/*
 * Checks the small controls of the kit by what a user or a test tool finds on the screen: roles,
 * names, styles and text. Each test renders one control and then presses it, renders it again with
 * other props or changes the theme. The theme is shared by the whole module, so a test that
 * changes it also has to change it back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Colors, drawTheme } from '#/K3VBaseModule/UI/Theme/Colors';
import { K3VButton, K3VCheckBox, K3VOutlineButton, K3VText } from './index';
import { K3VMUITextInput } from './K3VMUITextInput/K3VMUITextInput';
import { K3VReadMoreTextView } from './K3VReadMoreTextView/K3VReadMoreTextView';
import { K3VStyledText } from './K3VStyledText/K3VStyledText';

// Loading alone lets the first press through, so the count is 1. It must still be 1 after the
// press on the disabled button, which shows that this one was dropped.
it('refuses presses of a disabled button, not of one that only loads', () => {
  const onPress = jest.fn();
  const { rerender } = render(<K3VButton title="Pay" loading onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<K3VButton title="Pay" disabled onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button')).toBeDisabled();
  expect(screen.getByRole('button')).toHaveStyle({ opacity: 0.5, minHeight: 52 });
});

// `drawTheme` calls its listeners at once and they draw again, hence `act`. The second call also
// returns the shared palette to light for the tests that follow.
it('draws no dark title on a dark page', () => {
  render(<K3VOutlineButton title="Change address" />);
  act(() => drawTheme(true));
  expect(screen.getByText('Change address')).toHaveStyle({ color: '#ffffff' });
  act(() => drawTheme(false));
  expect(screen.getByText('Change address')).toHaveStyle({ color: '#333333' });
});

// The test id joins a fixed `AK_` with the screen name and the id, and leaves the label alone.
it('keeps the label for people and the id for test tools', () => {
  render(<K3VText screenName="side_menu" id="go_back" aria-label="Back" children="‹" />);
  expect(screen.getByTestId('AK_side_menu_go_back').props['aria-label']).toBe('Back');
});

it('says whether a box is checked', () => {
  const { rerender } = render(<K3VCheckBox label="Cutlery" status />);
  expect(screen.getByRole('checkbox', { name: 'Cutlery' })).toBeChecked();
  // Disabled wins over `status`: the box counts as unchecked although `status` is still set.
  rerender(<K3VCheckBox label="Cutlery" status disabled />);
  expect(screen.getByRole('checkbox', { name: 'Cutlery' })).not.toBeChecked();
});

it('unfolds a long text and folds it again', () => {
  render(<K3VReadMoreTextView numberOfLines={2}>A long story</K3VReadMoreTextView>);
  // A function, so that the text is looked up afresh after each press. Undefined means that no
  // limit is left.
  const lines = () => screen.getByText('A long story').props.numberOfLines;
  expect(lines()).toBe(2);
  fireEvent.press(screen.getByText('Read more'));
  expect(lines()).toBeUndefined();
  fireEvent.press(screen.getByText('Read less'));
  expect(lines()).toBe(2);
});

// Marks nest: "minutes" lies in both and takes the bold face as well as the blue. A `<small>`
// without an end stays in the text as it was written.
it('styles the marked runs of a text', () => {
  render(<K3VStyledText>{'Ready in <bold>20 <blue>minutes</blue></bold> <small>'}</K3VStyledText>);
  expect(screen.getByText('Ready in 20 minutes <small>')).toBeTruthy();
  expect(screen.getByText('minutes')).toHaveStyle({ fontFamily: 'Lato-Bold', color: '#198EBC' });
});

// `editable={false}` has to win over `isEditable`, which is set at the same time.
it('shows what is wrong with a field, and lets the caller close it for changes', () => {
  const { rerender } = render(
    <K3VMUITextInput label="Postcode" error errorText="Too short" isEditable editable={false} />,
  );
  expect(screen.getByText('Too short')).toHaveStyle({ color: '#D82927' });
  expect(screen.getByLabelText('Postcode').props.editable).toBe(false);
  // So is the mark beside it: a brand's own colour may be green.
  expect(JSON.stringify(screen.toJSON())).not.toContain(Colors.primaryColor);

  // `error` may be a string as well as true. Without it, `errorText` alone shows nothing.
  rerender(<K3VMUITextInput label="Postcode" error="invalid" errorText="Too short" />);
  expect(screen.getByText('Too short')).toHaveStyle({ color: '#D82927' });
  rerender(<K3VMUITextInput label="Postcode" errorText="Too short" />);
  expect(screen.queryByText('Too short')).toBeNull();
});
