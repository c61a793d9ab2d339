const { addToAndroidLaunch } = require('./addToNative');

/**
 * Sets light mode before React Native chooses the style of Android's navigation bar. `userInterfaceStyle` takes effect
 * only later: on phones in dark mode, the bar would be dark.
 */
const LIGHT_MODE = `
    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )
`;

module.exports = (config) => addToAndroidLaunch(config, LIGHT_MODE);
