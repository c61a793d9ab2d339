const path = require('node:path');
const { unstableBeforeAssetSerializationDebugIdPlugin: addDebugId } = require('@sentry/react-native/metro');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname, {
  // The error-monitoring service finds the source map of a phone's bundle by its debug ID.
  unstable_beforeAssetSerializationPlugins: [
    (bundle) => (bundle.graph.transformOptions.platform === 'web' ? bundle.premodules : addDebugId(bundle)),
  ],
});
const { assetExts, sourceExts } = config.resolver;

config.transformer.babelTransformerPath = require.resolve('./scripts/svg-transformer.js');
config.resolver.assetExts = assetExts.filter((extension) => extension !== 'svg');
config.resolver.sourceExts = [...sourceExts, 'svg'];

// Run imported modules at their first use, which makes the app start faster.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.resolveRequest = (context, moduleName, platform) => {
  // Zod contains its messages in fifty languages, but the app has its own: load only the English ones.
  const isZodLocales =
    moduleName === '../locales/index.js' && context.originModulePath.includes(`${path.sep}zod${path.sep}`);
  if (isZodLocales) return context.resolveRequest(context, '../locales/en.js', platform);

  // Leave out Sentry's session replay for web pages.
  if (platform !== 'web' && /^@sentry(-internal)?\/replay/.test(moduleName)) return { type: 'empty' };

  // On phones, subfolders of these packages resolve to CommonJS files, which would load the packages a second time.
  const isFolderOfTwoFormats = /^(zod|@hookform\/resolvers)\//.test(moduleName);
  const folderContext = isFolderOfTwoFormats ? { ...context, mainFields: ['module'] } : context;
  return context.resolveRequest(folderContext, moduleName, platform);
};

// The browser bundle contains the app configuration, so each configuration needs its own cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra);

module.exports = config;
