// On phones, use React Native's `fetch`: Expo's own does not support files in form data.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    // Leaves out the source code that phones pass to their UI thread. Browsers have only one thread.
    plugins: isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Jest does not support dynamic imports.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
