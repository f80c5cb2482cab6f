const asyncRequire = require('expo/internal/async-require-module');

/** Stands for `import()`: on the web the script that screens share must be there before them. */
const requireAfterShared = async (...request) => {
  await globalThis.loadSharedScript?.();
  return asyncRequire(...request);
};

module.exports = Object.assign(requireAfterShared, asyncRequire);
