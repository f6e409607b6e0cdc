/*
 * Checks that a site's version text drops the third number of '12.3.4' and adds the build number.
 */
import { loadBuild } from '#/testing/loadBuild';

it('a site reports the version that its page names', async () => {
  loadBuild({ kind: 'site', keys: { APP_VERSION: '12.3.4', BUILD_NUMBER: '7' } });
  jest.doMock('#/platform/device/info', () =>
    jest.requireActual('#/platform/device/info/index.web'),
  );
  // Imported only now, because doMock affects just the modules loaded after it.
  const { attachAppDetails } = await import('../Utils/AppDetails');
  const { getDeviceInfo, getVersionNumber } = await import('../Utils/DeviceInfo');
  expect(getVersionNumber(false)).toBe('12.3 (7)');
  expect(getDeviceInfo()).toMatchObject({ app_version: '12.3 (7)' });
  expect(attachAppDetails({})).toMatchObject({ app_version: '12.3 (7)', build_version: '7' });
});
