// Expo's own `fetch` on phones refuses the file parts of a form; React Native's takes them.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The test runner has no bundler that loads parts of the app on demand.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
