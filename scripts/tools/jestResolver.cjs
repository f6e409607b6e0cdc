const resolve = require('@react-native/jest-preset/jest/resolver');

/** @type {Map<string, string>} */
const found = new Map();

/** Every launch in a test asks for each module anew; where it lies doesn't change in between. */
module.exports = (path, options) => {
  const key = [path, options.basedir, options.conditions].join('\n');
  const known = found.get(key);
  if (known) return known;
  const file = resolve(path, options);
  found.set(key, file);
  return file;
};
