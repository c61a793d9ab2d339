const { addToAndroidActivity } = require('./addToNative');

const KEEP_LINK = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/**
 * `Linking.getInitialURL` reads the activity's first intent. When a link restarts an app that Android has ended in the
 * background, the link arrives in `onNewIntent`, before JS listens: make it the activity's intent.
 */
module.exports = (config) => addToAndroidActivity(config, KEEP_LINK);
