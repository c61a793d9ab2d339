const { addToAndroidActivity, addToAndroidActivityStart } = require('./addToNative');

/** Android restores the activity with the intent that first started it. The app has already opened this link. */
const DROP_OLD_LINK = `
    val isFromRecentApps = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) {
      intent = android.content.Intent()
    }
`;

/**
 * Android may end the app in the background. When a link or a notification restarts the app, its intent arrives in
 * `onNewIntent`, before the packages that read intents listen. So this code keeps the intent for them:
 * `Linking.getInitialURL` reads the activity's intent, and the listener of `expo-notifications` keeps the notification
 * until JS asks for it.
 */
const KEEP_LATEST_LINK = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
    if (reactHost?.currentReactContext == null) {
      expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener().onNewIntent(intent)
    }
  }

`;

/** Opens the link or notification that was pressed last, and opens it once. */
module.exports = (config) =>
  addToAndroidActivityStart(addToAndroidActivity(config, KEEP_LATEST_LINK), DROP_OLD_LINK);
