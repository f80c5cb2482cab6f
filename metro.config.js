const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Modules run when they are first used, not all of them before the first screen.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The store's toolkit then asks for immer in two ways, which would bundle it twice.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    name === 'immer' ? { ...context, isESMImport: true } : context,
    name,
    platform,
  );

module.exports = config;
