const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Nothing animates a whole list, and these two would load the lists with every first screen.
const ANIMATED_LIST = /Animated\/components\/Animated(Flat|Section)List\.js$/;

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && ANIMATED_LIST.test(context.originModulePath) && /List$/.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
