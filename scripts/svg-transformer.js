const { transform: drawingToComponent } = require('@svgr/core');

/** Turns an SVG file into a React component, with native elements for phones and DOM elements for browsers. */
async function toSource(source, filename, platform) {
  const component = await drawingToComponent(source, svgrOptions(platform), { filePath: filename });
  return component.replace(INDEX_IMPORT, (_, root, elements = '') =>
    [root, ...elements.split(',')]
      .map((name) => name.trim())
      .filter(Boolean)
      .map((name) => `import ${name} from "react-native-svg/src/elements/${name}";`)
      .join('\n'),
  );
}

/**
 * The index of `react-native-svg` loads a hundred modules, including filters and a CSS parser. Icons import the files
 * of the few elements that they use instead.
 */
const INDEX_IMPORT = /import (Svg)(?:, \{([^}]+)\})? from "react-native-svg";/;

function svgrOptions(platform) {
  return {
    native: platform !== 'web',
    plugins: ['@svgr/plugin-svgo', '@svgr/plugin-jsx'],
    svgoConfig: {
      plugins: [
        { name: 'preset-default', params: { overrides: { convertColors: false, removeViewBox: false } } },
      ],
    },
  };
}

/** Metro's transformer. */
async function transform({ src, filename, options, ...rest }) {
  const metro = require('@expo/metro-config/babel-transformer');
  const source = filename.endsWith('.svg') ? await toSource(src, filename, options.platform) : src;
  return metro.transform({ src: source, filename, options, ...rest });
}

/** Jest's transformer. */
function processForJest(source, filename, options) {
  const babelJest = require('babel-jest').default.createTransformer({
    caller: { name: 'metro', platform: 'android' },
  });
  const component = drawingToComponent.sync(source, svgrOptions('android'), { filePath: filename });
  return babelJest.process(component, `${filename}.jsx`, options);
}

module.exports = { transform, process: processForJest };
