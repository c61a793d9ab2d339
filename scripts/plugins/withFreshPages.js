const { addToAndroidActivity } = require('./addToNative');

/**
 * `expo-web-browser` opens payment and sign-in pages in one task beside the app. If a page is still open there, Android
 * would only bring it to the front again, in place of the new one: close it first.
 */
const CLOSE_EARLIER_PAGE = `
  override fun startActivity(intent: android.content.Intent) {
    if (intent.component?.className == "expo.modules.webbrowser.BrowserProxyActivity") {
      intent.addFlags(android.content.Intent.FLAG_ACTIVITY_CLEAR_TASK)
    }
    super.startActivity(intent)
  }

`;

module.exports = (config) => addToAndroidActivity(config, CLOSE_EARLIER_PAGE);
