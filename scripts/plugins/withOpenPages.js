const { addToAndroidActivity } = require('./addToNative');

/**
 * `expo-web-browser` opens payment and sign-in pages in one task beside the app. If an earlier page is still open there,
 * Android would only bring it to the front again, in place of the new one: close it first.
 */
const CLOSE_EARLIER_PAGE = `
  override fun startActivity(intent: android.content.Intent) {
    if (intent.component?.className == "expo.modules.webbrowser.BrowserProxyActivity") {
      intent.addFlags(android.content.Intent.FLAG_ACTIVITY_CLEAR_TASK)
    }
    super.startActivity(intent)
  }

`;

/**
 * When the user has confirmed a payment in the bank's app and returns by the icon of this app, show the page that waits
 * for the confirmation, as iOS does. The package itself closes the page when a link leads back to the app. The flag for
 * a new task brings an existing task to the front.
 */
const SHOW_OPEN_PAGE = `
  override fun onResume() {
    super.onResume()
    val page = expo.modules.webbrowser.BrowserProxyActivity.instance.get()
    if (page != null && !page.isFinishing && !page.isDestroyed) {
      val intent = android.content.Intent(this, expo.modules.webbrowser.BrowserProxyActivity::class.java)
      startActivity(intent.addFlags(android.content.Intent.FLAG_ACTIVITY_NEW_TASK), null)
    }
  }

`;

module.exports = (config) => addToAndroidActivity(config, CLOSE_EARLIER_PAGE + SHOW_OPEN_PAGE);
