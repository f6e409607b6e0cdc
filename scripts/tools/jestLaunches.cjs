const { default: Runtime } = require('jest-runtime');

/** What tests and their helpers load is always of the newest launch. */
const APP = /^(?!.*\/(node_modules|testing)\/).*\/src\/(?!.*\.test\.)/;

/** A launch of the app that goes on beside the next one, as a site's tabs do, loads its late code for itself. */
module.exports = class extends Runtime {
  constructor(...options) {
    super(...options);
    const { requireBuilder } = this.executor;
    const build = requireBuilder.for.bind(requireBuilder);
    requireBuilder.for = (from, settings) => {
      const load = build(from, settings);
      if (!APP.test(from.filename)) return load;
      const { launch } = this;
      const loadHere = (name) =>
        launch === this.launch ? load(name) : this.within(launch, () => load(name));
      return Object.assign(loadHere, load);
    };
  }

  within(launch, work) {
    const { registries, launch: newest } = this;
    const { moduleRegistry, mockRegistry } = registries;
    Object.assign(registries, launch);
    this.launch = launch;
    try {
      return work();
    } finally {
      Object.assign(registries, { moduleRegistry, mockRegistry });
      this.launch = newest;
    }
  }

  resetModules() {
    const { moduleRegistry, mockRegistry } = this.registries;
    Object.assign(this.launch ?? {}, {
      moduleRegistry: new Map(moduleRegistry),
      mockRegistry: new Map(mockRegistry),
    });
    super.resetModules();
    this.launch = {};
  }
};
