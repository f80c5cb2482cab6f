const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier');

const common = './packages/common/src';

/** A layer may import the layers before it and none after it. */
const layers = ['texts', 'domain', 'platform', 'analytics', 'data'];
const layerZones = layers.flatMap((layer, position) =>
  layers.slice(position + 1).map((later) => ({
    target: `${common}/${layer}`,
    from: `${common}/${later}`,
    message: `${layer} stands below ${later}.`,
  })),
);

const zones = [
  ...layerZones,
  { target: './packages/common', from: './src', message: 'common does not know the app.' },
  { target: `${common}/ui`, from: `${common}/data`, message: 'ui gets everything by properties.' },
  { target: `${common}/ui`, from: `${common}/analytics`, message: 'ui reports through callbacks.' },
  {
    target: `${common}/ui`,
    from: `${common}/ui/components.ts`,
    message: 'The index loads the whole kit: import the file itself.',
  },
  ...layers.map((layer) => ({ target: `${common}/${layer}`, from: `${common}/ui` })),
  ...[...layers, 'ui'].map((layer) => ({
    target: `${common}/${layer}`,
    from: `${common}/models`,
    message: 'The index loads everything: import the file itself.',
  })),
  { target: './server', from: ['./src', common], except: ['./domain/types'] },
  { target: './src/features', from: './src/shell' },
  { target: './src/navigation', from: './src/shell' },
  ...['./src/features/home', './src/shell'].map((target) => ({
    target,
    from: './src/features/*/index.ts',
    message: 'The index brings a whole feature into the first script: import the file itself.',
  })),
];

const vendorPackages = {
  group: [
    'expo-*',
    '@react-native-async-storage/*',
    '@react-native-community/netinfo',
    'react-native-maps',
    'lottie-*',
    '@growthbook/*',
  ],
  message: 'Use the adapter in packages/common/src/platform or the component in ui.',
};
const rawText = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Alert'],
  message: 'Use AppText, AppTextInput and our dialogs.',
};
const platformOnly = {
  name: 'react-native',
  importNames: ['Platform', 'Text', 'TextInput', 'Alert', 'Linking'],
  message: 'Platform branches belong to platform/ and ui/; texts and dialogs to ui/.',
};

module.exports = [
  { ignores: ['dist/**', '.expo/**', 'android/**', 'ios/**', 'test-results/**', '**/*.json'] },
  ...expo,
  {
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'no-restricted-syntax': [
        'error',
        {
          selector: "CallExpression[callee.name='require'] > Literal[value=/\\.(png|jpe?g)$/]",
          message: 'Take pictures from the written index: a missing one then fails the type check.',
        },
      ],
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      // A table and the type of its values share a name; the compiler finds real doubles.
      '@typescript-eslint/no-redeclare': 'off',
      // How the bundler takes fonts and pictures.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/assets/**'],
    rules: {
      'no-restricted-imports': ['error', { paths: [platformOnly], patterns: [vendorPackages] }],
    },
  },
  {
    files: ['packages/common/src/**/*.{ts,tsx}'],
    ignores: [`packages/common/src/{platform,ui}/**`],
    rules: {
      'no-restricted-imports': [
        'error',
        { paths: [{ name: 'react-native' }], patterns: [vendorPackages] },
      ],
    },
  },
  {
    files: ['packages/common/src/ui/**/*.tsx'],
    ignores: ['packages/common/src/ui/text/*'],
    rules: { 'no-restricted-imports': ['error', { paths: [rawText] }] },
  },
  {
    files: ['*.config.js'],
    languageOptions: { globals: { __dirname: 'readonly' } },
  },
  {
    files: ['**/index.ts'],
    rules: { 'no-restricted-syntax': 'off' },
  },
  {
    files: ['test/**', '**/*.test.ts', '**/*.test.tsx'],
    rules: { 'import/first': 'off' },
  },
  prettier,
];
