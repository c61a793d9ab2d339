const { withAndroidManifest } = require('expo/config-plugins');

/** The screens that the Android app is made for: phones, not large tablets. */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    result.modResults.manifest['supports-screens'] = [
      {
        $: {
          'android:smallScreens': 'true',
          'android:normalScreens': 'true',
          'android:largeScreens': 'true',
          'android:xlargeScreens': 'false',
          'android:anyDensity': 'true',
          'android:requiresSmallestWidthDp': '320',
          'android:compatibleWidthLimitDp': '600',
          'android:largestWidthLimitDp': '600',
        },
      },
    ];
    return result;
  });
