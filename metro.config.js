const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The region is written into the compiled modules: neither region may take the other's.
config.cacheVersion = process.env.EXPO_PUBLIC_REGION || 'AU';

// Modules run when they are first used, not all of them before the first screen.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The web page loads what later screens share apart from the first one.
config.transformer.asyncRequireModulePath = require.resolve('./scripts/asyncRequire.js');

// The store's toolkit then asks for immer in two ways, which would bundle it twice.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    name === 'immer' ? { ...context, isESMImport: true } : context,
    name,
    platform,
  );

module.exports = config;
