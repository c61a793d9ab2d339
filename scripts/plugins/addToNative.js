const { withAppDelegate, withMainActivity, withMainApplication } = require('expo/config-plugins');

const IOS = /didFinishLaunchingWithOptions[^{]*\{\n/;
const ANDROID = /override fun onCreate\(\) \{\n\s*super\.onCreate\(\)\n/;
const ANDROID_ACTIVITY = /class MainActivity : ReactActivity\(\) \{\n/;

/** Adds code to a native project, right behind what it is to follow. */
const createPlugin = (withSource, start) => (config, code) =>
  withSource(config, (result) => {
    const { contents } = result.modResults;
    if (!start.test(contents)) throw new Error(`The native project lacks ${start}.`);
    result.modResults.contents = contents.replace(start, (found) => found + code);
    return result;
  });

module.exports = {
  /** Runs before anything else of the app. */
  addToIosLaunch: createPlugin(withAppDelegate, IOS),
  addToAndroidLaunch: createPlugin(withMainApplication, ANDROID),
  /** Belongs to the window that shows the app. */
  addToAndroidActivity: createPlugin(withMainActivity, ANDROID_ACTIVITY),
};
