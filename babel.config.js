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

/** What is used of libraries that would be bundled whole, by the file that lists their exports. */
const usedExports = {
  '@growthbook/growthbook/dist/esm/index.mjs': 'GrowthBook setPolyfills',
  '@react-navigation/native/lib/module/index.js':
    'CommonActions DefaultTheme NavigationContainer NavigationProvider StackActions StackRouter TabRouter ' +
    'createNavigationContainerRef createNavigatorFactory createScreenFactory findFocusedRoute useFocusEffect ' +
    'useIsFocused useLinkBuilder useLinkProps useLocale useNavigation useNavigationBuilder useNavigationState ' +
    'usePreventRemove usePreventRemoveContext useRoute useTheme',
  '@reduxjs/toolkit/dist/redux-toolkit.browser.mjs':
    'combineReducers configureStore createSelector createSlice isAnyOf original',
};
const usedNames = (isListIn) =>
  Object.entries(usedExports)
    .find(([file]) => isListIn(file))?.[1]
    .split(' ');

const dropUnusedExports = () => ({
  visitor: {
    'ImportDeclaration|ExportNamedDeclaration'(path, { filename = '' }) {
      const { node } = path;
      if (node.importKind === 'type' || node.exportKind === 'type') return;
      const listed = usedNames((file) => filename.endsWith(`/${file}`));
      if (listed && node.type === 'ExportNamedDeclaration') {
        node.specifiers = node.specifiers.filter(({ exported }) => listed.includes(exported.name));
        if (!node.specifiers.length) return path.remove();
      }
      const used = usedNames((file) => file.startsWith(`${node.source?.value}/`));
      for (const { importKind, imported, local } of used ? node.specifiers : []) {
        const { name } = imported ?? local;
        if (importKind !== 'type' && !used.includes(name)) {
          throw path.buildCodeFrameError(`Add ${name} to usedExports in babel.config.js.`);
        }
      }
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: isTest
      ? [requireImports]
      : [dropUnusedExports, [requireImports, { only: 'node_modules/@braze/' }]],
    overrides: [
      {
        // Otherwise each module first sets all its exports to undefined, for modules that import each
        // other in a circle. ESLint allows no circles here, and the scripts are smaller without.
        exclude: (filename = '') => filename.includes('node_modules'),
        assumptions: { noIncompleteNsImportDetection: true },
      },
    ],
  };
};
