const { createHash } = require('node:crypto');

const INLINE_MAP = /\n\/\/# sourceMappingURL=data:.*\s*$/;

/**
 * babel-jest, but it reads Babel's settings once in each worker, not for every file: they are the same
 * for all. And it leaves out the copy of the source map inside the code, which is most of its length;
 * Jest finds positions by the map's own file.
 */
exports.createTransformer = ({ babelJest, ...options }) => {
  const babel = require(babelJest).default.createTransformer(options);
  let settings;
  return {
    ...babel,
    getCacheKey(source, path, transformOptions) {
      settings ??= babel.getCacheKey('', __filename, transformOptions);
      return createHash('sha1').update([settings, path, source].join('\0')).digest('hex');
    },
    process(...file) {
      const { code, map } = babel.process(...file);
      return { code: code.replace(INLINE_MAP, ''), map };
    },
  };
};
