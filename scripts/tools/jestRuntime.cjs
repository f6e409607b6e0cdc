const Runtime = require('./jestLaunches.cjs');

/**
 * What one launch of the app hands on to the next in a test file: most packages. Those left out take
 * hold of the clock when they load, and each launch has a clock of its own.
 */
const SHARED = /\/node_modules\/(?!(scheduler|react-test-renderer|@testing-library)\/)/;

/** The stand-ins for what React Native needs a phone for; the shared packages hold them too. */
const SHARED_MOCKS = /\/node_modules\/react-native\//;

const REACT = /\/node_modules\/react\//;
const REACT_INTERNALS = '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE';

/** Does a thing once for each key, and then remembers. */
function once(work, keyOf) {
  const done = new Map();
  return (...input) => {
    const key = keyOf(...input);
    if (!done.has(key)) done.set(key, work(...input));
    return done.get(key);
  };
}

/** The same for what belongs to an import; Jest joins both names into a long key, each time anew. */
function oncePerImport(work) {
  const files = new Map();
  return (from, name, ...rest) => {
    if (!files.has(from)) files.set(from, new Map());
    const done = files.get(from);
    if (!done.has(name)) done.set(name, work(from, name, ...rest));
    return done.get(name);
  };
}

/** Hands its parts over by a `require` each, at each use: many times for one screen. */
const REACT_NATIVE = require.resolve('react-native');

/** With each launch in a test Jest would find, read, compile and run the app and all its packages again. */
module.exports = class extends Runtime {
  constructor(...options) {
    super(...options);
    const { executor, transformCache } = this;
    // What Node has learned of a function on the way, its fast machine code too, serves each launch.
    executor.compile = once(executor.compile.bind(executor), (_code, path) => path);
    const transform = once(transformCache.transform.bind(transformCache), (path) => path);
    transformCache.transform = transform;

    const { _resolution: resolution } = this;
    const { getCjsMockModule, getCjsModuleId, resolveCjs } = resolution;
    const idOf = oncePerImport((from, name, mocks) =>
      getCjsModuleId.call(resolution, mocks, from, name),
    );
    Object.assign(resolution, {
      getCjsMockModule: oncePerImport(getCjsMockModule.bind(resolution)),
      getCjsModuleId: (mocks, from, name) => idOf(from, name, mocks),
      resolveCjs: oncePerImport(resolveCjs.bind(resolution)),
    });
  }

  requireModuleOrMock(from, name) {
    if (from !== REACT_NATIVE) return super.requireModuleOrMock(from, name);
    if (!this.parts.has(name)) this.parts.set(name, super.requireModuleOrMock(from, name));
    return this.parts.get(name);
  }

  setMock(...mock) {
    this.parts = new Map();
    super.setMock(...mock);
  }

  resetModules() {
    this.parts = new Map();
    const { fileCache, _resolution: resolution } = this;
    const { moduleRegistry, mockRegistry } = this.registries;
    const packages = [...moduleRegistry].filter(([path]) => SHARED.test(path));
    const mocks = [...mockRegistry].filter(([name]) => SHARED_MOCKS.test(name));

    const kept = { clear() {} };
    Object.assign(this, { fileCache: kept, _resolution: kept });
    super.resetModules();
    Object.assign(this, { fileCache, _resolution: resolution });

    for (const [path, module] of packages) moduleRegistry.set(path, module);
    // Each renderer that loads holds on to the one before, and that one to the app that it drew.
    for (const [path, { exports }] of packages)
      if (REACT.test(path)) Object.assign(exports[REACT_INTERNALS] ?? {}, { S: null });
    for (const [name, mock] of mocks) {
      mockRegistry.set(name, mock);
      // Its list of calls holds the listeners of the last launch, and through them that whole app.
      this._moduleMocker.clearMocksOnScope(mock.default ?? mock);
    }
  }
};
