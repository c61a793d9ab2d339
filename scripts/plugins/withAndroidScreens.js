const { withAndroidManifest } = require('expo/config-plugins');

/** Restricts the Android app to the screens of phones and small tablets. */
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
