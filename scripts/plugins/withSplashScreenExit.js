const { addToAndroidActivity } = require('./addToNative');

/**
 * `expo-splash-screen` fades the splash screen out itself. On Android 12 and 13, it stops doing so once the user has
 * left the app: the splash screen then stays for good. Without the package's listener, Android removes the splash
 * screen.
 */
const LEAVE_EXIT_TO_ANDROID = `
  override fun onStart() {
    super.onStart()
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }
  }

`;

module.exports = (config) => addToAndroidActivity(config, LEAVE_EXIT_TO_ANDROID);
