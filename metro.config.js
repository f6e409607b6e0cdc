const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Nothing animates a whole list, and these two would load the lists with every first screen.
const ANIMATED_LIST = /Animated\/components\/Animated(Flat|Section)List\.js$/;

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && ANIMATED_LIST.test(context.originModulePath) && /List$/.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// Without it, the workflow middleware is loaded twice, once in each module format.
config.resolver.unstable_conditionsByPlatform.web.push('module');

// Brackets around a function tell browsers that it runs at once. Nearly every module does, and is
// then compiled while the file still arrives: a third less work before the first screen.
config.transformer.minifierConfig.output.wrap_func_args = true;

config.transformer.minifierPath = require.resolve('./scripts/tools/minifier.cjs');

module.exports = config;
