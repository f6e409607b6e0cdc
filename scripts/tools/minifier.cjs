const minify = require('metro-minify-terser');

const FIRST = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ$_';
const LATER = `${FIRST}0123456789`;

/** `a`, `b`, … `_`, `aa`, … */
function nameOf(index) {
  if (index < FIRST.length) return FIRST[index];
  const rest = index - FIRST.length;
  return nameOf(Math.floor(rest / LATER.length)) + LATER[rest % LATER.length];
}

/**
 * The bundler's own, but the short names come in one order in every module. By itself it orders them
 * by each module's letters, and then the modules of a script have less in common to compress.
 */
module.exports = ({ config, ...code }) =>
  minify({
    ...code,
    // Metro would keep seven letters for the function around each module, whose names can vary too.
    reserved: [],
    config: { ...config, mangle: { ...config.mangle, nth_identifier: { get: nameOf } } },
  });
