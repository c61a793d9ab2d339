const path = require('node:path');
const { unstableBeforeAssetSerializationDebugIdPlugin: addDebugId } = require('@sentry/react-native/metro');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname, {
  // By this name the monitoring service finds the source maps for the errors of phones.
  unstable_beforeAssetSerializationPlugins: [
    (bundle) => (bundle.graph.transformOptions.platform === 'web' ? bundle.premodules : addDebugId(bundle)),
  ],
});
const { assetExts, sourceExts } = config.resolver;

config.transformer.babelTransformerPath = require.resolve('./scripts/svg-transformer.js');
config.resolver.assetExts = assetExts.filter((extension) => extension !== 'svg');
config.resolver.sourceExts = [...sourceExts, 'svg'];

// A module runs when it is first used, not when the file that names it is loaded.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.resolveRequest = (context, moduleName, platform) => {
  // The schema library exports its messages in some fifty languages; the app brings its own in French.
  const isZodLocales =
    moduleName === '../locales/index.js' && context.originModulePath.includes(`${path.sep}zod${path.sep}`);
  if (isZodLocales) return context.resolveRequest(context, '../locales/en.js', platform);

  // What records the pages of web sites.
  if (platform !== 'web' && /^@sentry(-internal)?\/replay/.test(moduleName)) return { type: 'empty' };

  // For phones these folders name files of another format, which load the schema and form libraries a second time.
  const isFolderOfTwoFormats = /^(zod|@hookform\/resolvers)\//.test(moduleName);
  const folderContext = isFolderOfTwoFormats ? { ...context, mainFields: ['module'] } : context;
  return context.resolveRequest(folderContext, moduleName, platform);
};

// The configuration is written into the browser's code: what was bundled with other settings is of no use.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra);

module.exports = config;
