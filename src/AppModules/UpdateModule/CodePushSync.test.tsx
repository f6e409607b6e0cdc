/*
 * Plays the update service by hand: check answers at once, while sync stays pending and only its
 * arguments are picked up. The tests then call the captured callbacks as the service would, and
 * look at the install mode and at what the screen shows. Timers are faked, so the delay before the
 * cover appears passes without waiting.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { updates } from '#/platform/services/updates';
import type { SyncStatus } from '#/platform/services/updates/types';
import CodePushSync from './CodePushSync';

jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));

type Sync = typeof updates.sync;

/** Shows the component while the service has this update. */
async function lookFor(isMandatory: boolean, status: string) {
  jest.spyOn(updates, 'check').mockResolvedValue({ isMandatory });
  // The promise is left unsettled, so that the component stays in the middle of a sync while a
  // test sends statuses.
  const sync = jest.spyOn(updates, 'sync').mockImplementation(() => new Promise(() => {}));
  const countryBaseFeatureGateResponse = { code_push_silent: { status } };
  const store = legacy_createStore(() => ({ appState: { countryBaseFeatureGateResponse } }));
  render(
    <Provider store={store}>
      <CodePushSync />
    </Provider>,
  );
  // Lets the answer of check arrive and sync be called; before that, lastCall would be empty.
  await act(async () => {});
  const [options, onStatus, onProgress] = (sync.mock.lastCall ?? []) as Partial<Parameters<Sync>>;
  return {
    mode: options?.installMode,
    say: (word: SyncStatus) => act(() => onStatus?.(word)),
    receive: (bytes: number) => act(() => onProgress?.(bytes, 2000)),
  };
}

beforeEach(() => {
  // Undoes the spies of the test before, so that lastCall belongs to the present one.
  jest.restoreAllMocks();
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

it.each([
  [true, 'ENABLED', 'nextRestart'],
  [true, 'DISABLED', 'immediate'],
  [false, 'DISABLED', 'nextRestart'],
])('installs an update that is mandatory: %s, with silent updates %s: %s', async (...row) => {
  const [isMandatory, gate, mode] = row;
  expect((await lookFor(isMandatory, gate)).mode).toBe(mode);
});

it('covers the app while an urgent update arrives, but for none that is there at once', async () => {
  const { say, receive } = await lookFor(true, 'DISABLED');
  const wait = () => act(() => jest.advanceTimersByTime(1000));
  await say('downloading');
  // Comes before the delay has run out, so the timer is stopped and the wait that follows shows
  // nothing.
  await say('installed');
  await wait();
  expect(screen.queryByText(/%/)).toBeNull();

  await say('downloading');
  await wait();
  // 1050 of 2000 is 0.525, which rounds to 0.5; 1150 is 0.575 and gives 0.6.
  await receive(1050);
  expect(screen.getByText('50 %')).toBeTruthy();
  await receive(1150);
  expect(screen.getByText('60 %')).toBeTruthy();
  await say('installing');
  await wait();
  expect(screen.queryByText(/%/)).toBeNull();
});
