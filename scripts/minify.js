const minify = require('metro-minify-terser');

/** For all modules in the same order: what they have in common then packs better. */
const letters = 'tnslocueafdhpmviygbrSTwPCEARxNkILOMDBVURFjzqHGWKYJXQZ_$';

const shortName = (index) => {
  const before = Math.floor(index / letters.length);
  return (before ? shortName(before - 1) : '') + letters[index % letters.length];
};

module.exports = (options) =>
  minify({
    ...options,
    config: {
      sourceMap: options.config.sourceMap,
      compress: { passes: 2 },
      mangle: { nth_identifier: { get: shortName } },
      output: { ascii_only: true },
    },
  });
