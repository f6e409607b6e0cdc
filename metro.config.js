const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Nothing animates a whole list, and these two would load the lists with every first screen.
const ANIMATED_LIST = /Animated\/components\/Animated(Flat|Section)List\.js$/;

// No navigator is of these kinds, and they would load with every first screen, too.
const UNUSED_NAVIGATORS =
  /\/(DrawerRouter|StaticNavigation|create(StaticNavigation|StandardNavigationFactories))\.js$/;

// Each text of a page lies in an element of its own: see there.
const TEXT = /react-native-web\/dist\/(cjs\/)?exports\/Text\/index\.js$/;
const TEXT_ELEMENT = join(__dirname, 'src/platform/ui/textElement.tsx');

config.resolver.resolveRequest = (context, name, platform) => {
  const { originModulePath: origin, resolveRequest } = context;
  if (platform !== 'web') return resolveRequest(context, name, platform);
  if (ANIMATED_LIST.test(origin) && /List$/.test(name)) return { type: 'empty' };
  if (UNUSED_NAVIGATORS.test(name)) return { type: 'empty' };
  if (TEXT.test(origin) && name.endsWith('/createElement'))
    return { type: 'sourceFile', filePath: TEXT_ELEMENT };
  return resolveRequest(context, name, platform);
};

// Without it, the workflow middleware is loaded twice, once in each module format.
config.resolver.unstable_conditionsByPlatform.web.push('module');

// Brackets around a function tell browsers that it runs at once. Nearly every module does, and is
// then compiled while the file still arrives: a third less work before the first screen.
config.transformer.minifierConfig.output.wrap_func_args = true;

config.transformer.minifierPath = require.resolve('./scripts/tools/minifier.cjs');

module.exports = config;
