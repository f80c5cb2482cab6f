/** Jest cannot import later; a library that does would move its parts into the script that all screens share. */
const requireImports = ({ template }, { only = '' }) => ({
  visitor: {
    CallExpression(path, { filename = '' }) {
      if (path.node.callee.type !== 'Import' || !filename.includes(only)) return;
      const [module] = path.node.arguments;
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${module}))`);
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: [[requireImports, { only: isTest ? '' : 'node_modules/@braze/' }]],
  };
};
