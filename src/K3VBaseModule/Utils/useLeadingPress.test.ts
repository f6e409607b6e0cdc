/*
 * Presses one handler five times on faked time, with a redraw before each press.
 */
import { renderHook } from '@testing-library/react-native';
import { useLeadingPress } from './useLeadingPress';

it('drops quick presses over redraws, and each makes the next one wait anew', () => {
  jest.useFakeTimers();
  const handler = jest.fn();
  const { result, rerender } = renderHook(() => useLeadingPress(handler, 300));
  // Presses fall at 0, 200, 400, 700 and 800 ms; the one at 400 comes 200 after a dropped one.
  for (const wait of [0, 200, 200, 300, 100]) {
    jest.advanceTimersByTime(wait);
    rerender({});
    result.current(wait);
  }
  expect(handler.mock.calls).toEqual([[0], [300]]);
  jest.useRealTimers();
});
