/*
 * Renders the update dialog over a store with a fixed state, so the version numbers given to
 * launchWith alone decide which form appears. One test checks that a needed update can't be waved
 * away, even after OK was pressed. The other switches the language while the dialog is open and
 * expects the text to follow.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import * as DeviceActions from '#/K3VBaseModule/Utils/DeviceActions';
import AppUpdateManager from './AppUpdateManager';

function launchWith(updateState: object) {
  // Has to resolve to a promise, since the dialog chains a catch on the result; with it no store
  // page is opened.
  const openStore = jest.spyOn(DeviceActions, 'handleReDirectToStoreReview').mockResolvedValue();
  const state = { updateState, appState: {}, profileState: {} };
  render(
    <Provider store={legacy_createStore(() => state)}>
      <AppUpdateManager />
    </Provider>,
  );
  return openStore;
}

it('lets nobody past an update that is needed', () => {
  const openStore = launchWith({ forcedVersionNumber: '99.0.0', optionalVersionNumber: '99.0.0' });
  expect(screen.getByText(/^Sorry, to continue using .+ App, please update to/)).toBeTruthy();
  expect(screen.queryByText('CANCEL')).toBeNull();
  fireEvent.press(screen.getByText('OK'));
  expect(openStore).toHaveBeenCalledTimes(1);
  // OK is still there, so the press opened the store page without closing the dialog.
  expect(screen.getByText('OK')).toBeTruthy();
});

it('offers a newer version in the language of the app', async () => {
  launchWith({ optionalVersionNumber: '99.0.0' });
  expect(screen.getByText('A new update is available')).toBeTruthy();
  await act(async () => {
    LOCALIZATION_STRINGS.setLanguage('fr');
    await LOCALIZATION_STRINGS.loadLanguage('fr');
  });
  expect(screen.getByText('Une nouvelle mise à jour est disponible')).toBeTruthy();
});
