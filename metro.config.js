const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { assetExts, sourceExts } = config.resolver;

config.transformer.babelTransformerPath = require.resolve('./scripts/svg-transformer.js');
config.resolver.assetExts = assetExts.filter((extension) => extension !== 'svg');
config.resolver.sourceExts = [...sourceExts, 'svg'];

// A module runs when it is first used, not when the file that names it is loaded.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The schema library exports its messages in some fifty languages, half a megabyte; the app brings its own in French.
config.resolver.resolveRequest = (context, moduleName, platform) => {
  const isZodLocales =
    moduleName === '../locales/index.js' && context.originModulePath.includes(`${path.sep}zod${path.sep}`);
  return context.resolveRequest(context, isZodLocales ? '../locales/en.js' : moduleName, platform);
};

// The configuration is written into the browser's code: what was bundled with other settings is of no use.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra);

module.exports = config;
