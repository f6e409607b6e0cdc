/*
 * Looks for the `appState` slice after a launch with default options.
 */
import { startApp } from './startApp';

test('the store starts', async () => {
  const app = startApp();
  expect(app.store.getState().appState).toBeDefined();
});
