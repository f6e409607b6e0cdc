/*
 * Runs the phone's `updates` over a made-up `expo-updates` and checks what it answers and in which
 * order things happen. `phoneWith` builds a fresh copy for each case. Status calls, progress,
 * storing and restarting all write to one `steps` list, so a single comparison proves the order.
 * One table covers `check`, another the install modes, and the last test a download that fails.
 */
import type { InstallMode } from './types';

type Progress = (event: { context: { isDownloading: boolean; downloadProgress: number } }) => void;

interface Server {
  readonly isEnabled?: boolean;
  readonly check?: object;
  readonly download?: () => object;
}

/** The phone's twin over a package that answers so; `steps` tells what happened, in order. */
async function phoneWith({ isEnabled = true, check, download = () => ({ isNew: true }) }: Server) {
  const steps: unknown[] = [];
  const listeners = new Set<Progress>();
  // Drops the copy of `./index` that an earlier case loaded, which would go on using that case's
  // package. `doMock` isn't hoisted, so its factory may use the locals here, but it must run
  // before the import below.
  jest.resetModules();
  jest.doMock('expo-updates', () => ({
    isEnabled,
    checkForUpdateAsync: async () => check,
    addUpdatesStateChangeListener(listener: Progress) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
    async fetchUpdateAsync() {
      // The second event must leave no step: were `isDownloading` not looked at, a 0 would follow
      // the 0.4.
      for (const tell of listeners) {
        tell({ context: { isDownloading: true, downloadProgress: 0.4 } });
        tell({ context: { isDownloading: false, downloadProgress: 0 } });
      }
      return download();
    },
    reloadAsync: async () => steps.push('restart'),
  }));
  const { updates } = await import('./index');
  const sync = (installMode: InstallMode) =>
    updates.sync(
      {
        installMode,
        rollbackRetryOptions: { delayInHours: 1, maxRetryAttempts: 1 },
        // Pushes one microtask late, so "restart" would come before "stored" if `sync` didn't
        // wait.
        beforeRestart: () => Promise.resolve().then(() => steps.push('stored')),
      },
      (status) => steps.push(status),
      (received, total) => steps.push(received / total),
    );
  return { updates, sync, steps, listeners };
}

const published = (extra?: object) => ({
  isAvailable: true,
  manifest: { extra: { expoClient: { extra } } },
});

// The withdrawn update carries no manifest, which counts as not mandatory.
it.each<[string, Server, unknown]>([
  ['a build without an update server', { isEnabled: false }, 'unavailable'],
  ['nothing new', { check: { isAvailable: false } }, null],
  ['a mandatory update', { check: published({ mandatory: true }) }, { isMandatory: true }],
  ['one that doesn’t say', { check: published() }, { isMandatory: false }],
  ['a withdrawn update', { check: { isRollBackToEmbedded: true } }, { isMandatory: false }],
])('checks: %s', async (_, server, answer) => {
  const { updates } = await phoneWith(server);
  expect(await updates.check()).toEqual(answer);
});

it.each<[InstallMode, object, string[]]>([
  ['immediate', { isNew: true }, ['installing', 'stored', 'restart']],
  ['nextRestart', { isNew: true }, ['installed']],
  ['immediate', { isNew: false }, ['ignored']],
])('installs in the mode %s after %j', async (mode, fetched, end) => {
  const { sync, steps } = await phoneWith({ download: () => fetched });
  await sync(mode);
  expect(steps).toEqual(['downloading', 0.4, ...end]);
});

it('tells of a download that broke off, and restarts nothing', async () => {
  const download = () => Promise.reject(new Error('cut'));
  const { sync, steps, listeners } = await phoneWith({ download });
  await expect(sync('immediate')).rejects.toThrow('cut');
  expect(steps).toEqual(['downloading', 0.4, 'unknownError']);
  // The listener must go even when the fetch rejects.
  expect(listeners.size).toBe(0);
});
