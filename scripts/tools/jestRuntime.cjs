const { default: Runtime } = require('jest-runtime');

/** Keeps the files that were read: with each launch in a test Jest would read the whole app again. */
module.exports = class extends Runtime {
  resetModules() {
    const { fileCache } = this;
    this.fileCache = { clear() {} };
    super.resetModules();
    this.fileCache = fileCache;
  }
};
