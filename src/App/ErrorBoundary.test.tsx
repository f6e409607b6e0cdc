/*
 * Draws a child that throws inside ErrorBoundary, over a store with a mocked dispatch, and checks
 * that the fallback shows either way while the log action is sent only with canSendLog.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setStore } from '#/K3VBaseModule/Store/getStore';
import type { AppStore } from './createAppStore';
import { ErrorBoundary } from './ErrorBoundary';

function Broken(): never {
  // As strict as the errors of a browser.
  throw Object.freeze(new Error('no such dish'));
}

it.each([
  [true, 1],
  [false, 0],
])('shows its fallback for what can not be drawn, and reports it: %s', (canSendLog, reports) => {
  jest.spyOn(console, 'error').mockImplementation();
  const dispatch = jest.fn();
  // componentDidCatch takes its store from getStore, so the mock must be in place before render.
  setStore({ dispatch } as unknown as AppStore);
  render(
    <ErrorBoundary fallback={<Text>Sorry</Text>} canSendLog={canSendLog}>
      <Broken />
    </ErrorBoundary>,
  );
  expect(screen.getByText('Sorry')).toBeTruthy();
  const payload = expect.objectContaining({ message: 'App Crash - no such dish' });
  const report = { type: 'yv_error_log_api_call', payload };
  // Array(1) expects one call with the report alone, Array(0) expects no call at all.
  expect(dispatch.mock.calls).toEqual(Array(reports).fill([report]));
});
