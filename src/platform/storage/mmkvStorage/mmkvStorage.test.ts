import { mmkvStorage } from './index';

jest.mock('expo-sqlite/kv-store', () => ({
  SQLiteStorage: class {
    getItemSync() {
      throw new Error('unable to open database file');
    }
    setItemSync() {
      throw new Error('database or disk is full');
    }
  },
}));

it('lets the app start on a device that refuses its storage', () => {
  mmkvStorage.setString('deviceTheme', 'dark');
  expect(mmkvStorage.getString('deviceTheme')).toBeUndefined();
});
