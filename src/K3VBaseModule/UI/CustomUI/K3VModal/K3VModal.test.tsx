/*
 * Drives the dialog on fake timers, so that a test decides when an animation has ended. The first
 * test follows title and hide call through closing, the second sends the system's close request.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { K3VModal } from './K3VModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * One second outlasts both default animations, 200 ms in and 150 ms out; `act` applies the state
 * they set at their end.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));

it('shows its answers while it is open, and tells when it has gone', () => {
  const onModalHide = jest.fn();
  const dialog = (isVisible: boolean, title?: string) => (
    <K3VModal
      isVisible={isVisible}
      title={title}
      negativeButtonText="Keep"
      positiveButtonText="Empty"
      onModalHide={onModalHide}
    />
  );
  render(dialog(true, 'Empty your basket?'));
  settle();
  expect(screen.getAllByRole('button').length).toBe(2);

  // The caller forgets the question on closing; the reader still sees it leave.
  screen.rerender(dialog(false));
  // No time has passed since the closing render, so the leaving animation has yet to end and the
  // old title must still be drawn.
  expect(screen.getByText('Empty your basket?')).toBeTruthy();
  expect(onModalHide).not.toHaveBeenCalled();
  settle();
  expect(screen.queryByText('EMPTY')).toBeNull();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

it('closes by the back button even where presses beside it do nothing', () => {
  const requestClose = jest.fn();
  render(
    <K3VModal
      isVisible
      requestClose={requestClose}
      dialogCancelable={false}
      description="The kitchen closes soon."
      positiveButtonText="OK"
    />,
  );
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(requestClose).toHaveBeenCalledTimes(1);
});
