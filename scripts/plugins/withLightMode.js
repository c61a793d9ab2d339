const { addToAndroidLaunch } = require('./addToNative');

/**
 * `userInterfaceStyle` takes effect only after React Native has chosen the style of Android's navigation bar, which would
 * be dark on phones in dark mode.
 */
const LIGHT_MODE = `
    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )
`;

module.exports = (config) => addToAndroidLaunch(config, LIGHT_MODE);
