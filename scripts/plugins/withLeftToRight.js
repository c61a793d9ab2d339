const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** The app is in French only. Without this, Android mirrors sliders, fields and lists on phones in Arabic or Hebrew. */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    application.$['android:supportsRtl'] = 'false';
    // Without this line, the build fails if the manifest of a library has another value for `supportsRtl`.
    application.$['tools:replace'] = 'android:supportsRtl';
    return result;
  });
