const asyncRequire = require('expo/internal/async-require-module');

/** Stands for `import()`: on the web the script that screens share must be there before them. */
const requireAfterShared = async (id, paths, name) => {
  const { linkedScript, loadSharedScript } = globalThis;
  if (await linkedScript) {
    try {
      return await asyncRequire(id, null, name);
    } catch (error) {
      if (!/unknown module/.test(error)) throw error;
    }
  }
  await loadSharedScript?.();
  try {
    return await asyncRequire(id, paths, name);
  } catch (error) {
    // A page came in place of the script. The loader takes that for loaded; a new address is asked.
    if (paths?.[id] && /unknown module/.test(error)) paths[id] += '?';
    throw error;
  }
};

module.exports = Object.assign(requireAfterShared, asyncRequire);
