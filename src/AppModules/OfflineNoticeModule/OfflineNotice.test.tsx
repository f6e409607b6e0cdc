import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import type { AppStore } from '#/App/createAppStore';
import { setStore } from '#/K3VBaseModule/Store/getStore';
import { connectivity } from '#/platform/network/connectivity';
import OfflineNotice from './OfflineNotice';
import { offlineNoticeReducer } from './OfflineNoticeReducer';
import { watchConnection } from './watchConnection';

it('reports the connection at the start and at each change, and shows while there is none', () => {
  const store = legacy_createStore(
    combineReducers({ offlineNoticeManagerState: offlineNoticeReducer }),
  );
  setStore(store as unknown as AppStore);
  const dispatch = jest.spyOn(store, 'dispatch');
  let tell: (isConnected: boolean) => void = () => {};
  jest.spyOn(connectivity, 'follow').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  watchConnection();
  render(
    <Provider store={store}>
      <OfflineNotice offlineMessage="No way out" />
    </Provider>,
  );

  const seen = [true, true, false, false, true].map((isConnected) => {
    act(() => tell(isConnected));
    return screen.queryByText('No way out') !== null;
  });
  expect(seen).toEqual([false, false, true, true, false]);
  const changes = dispatch.mock.calls.map(([action]) => action);
  expect(changes).toMatchObject([
    { connectionStatus: true, oldConnectionStatus: true },
    { connectionStatus: false, oldConnectionStatus: true },
    { connectionStatus: true, oldConnectionStatus: false },
  ]);
});
