const { addToAndroidActivity } = require('./addToNative');

/**
 * Android rebuilds the activity after a change of the text size. Expo's modules register their camera, photo and file
 * pickers again only if React Native hears that the old activity has gone before the new one resumes. React Native's
 * own call comes later, and does nothing by then.
 */
const REPORT_END_IN_TIME = `
  override fun onDestroy() {
    reactHost?.onHostDestroy(this)
    super.onDestroy()
  }

`;

module.exports = (config) => addToAndroidActivity(config, REPORT_END_IN_TIME);
