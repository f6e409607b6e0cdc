const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The app's lists are FlashLists; react-native-web would load its own with every first screen.
const OTHER_LISTS = /\/vendor\/react-native\/(FlatList|SectionList|VirtualizedList)$/;

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && OTHER_LISTS.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
