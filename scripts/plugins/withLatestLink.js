const { addToAndroidActivity } = require('./addToNative');

const KEEP_LINK = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/**
 * Android ends apps in the background. A link that is tapped afterwards starts the app anew and comes before anybody
 * listens to it; the app then looks for the link that its window was opened with, which would be an older one, or none.
 */
module.exports = (config) => addToAndroidActivity(config, KEEP_LINK);
