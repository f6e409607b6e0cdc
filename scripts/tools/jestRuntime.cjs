const { default: Runtime } = require('jest-runtime');

/**
 * What one launch of the app hands on to the next in a test file: most packages. Those left out take
 * hold of the clock when they load, and each launch has a clock of its own.
 */
const SHARED = /\/node_modules\/(?!(scheduler|react-test-renderer|@testing-library)\/)/;

/** The stand-ins for what React Native needs a phone for; the shared packages hold them too. */
const SHARED_MOCKS = /\/node_modules\/react-native\//;

/** With each launch in a test Jest would read, and run, the app and all its packages again. */
module.exports = class extends Runtime {
  resetModules() {
    const { fileCache } = this;
    const { moduleRegistry, mockRegistry } = this.registries;
    const packages = [...moduleRegistry].filter(([path]) => SHARED.test(path));
    const mocks = [...mockRegistry].filter(([name]) => SHARED_MOCKS.test(name));

    this.fileCache = { clear() {} };
    super.resetModules();
    this.fileCache = fileCache;

    for (const [path, module] of packages) moduleRegistry.set(path, module);
    for (const [name, mock] of mocks) {
      mockRegistry.set(name, mock);
      // Its list of calls holds the listeners of the last launch, and through them that whole app.
      this._moduleMocker.clearMocksOnScope(mock.default ?? mock);
    }
  }
};
