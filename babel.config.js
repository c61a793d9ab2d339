// Expo's own `fetch` on phones refuses the file parts of a form; React Native's takes them.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    // Phones run animations on a thread of their own, which gets their code as text; browsers have no use for it.
    plugins: isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // The test runner has no bundler that loads parts of the app on demand.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
