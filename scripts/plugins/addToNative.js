const { withAppDelegate, withMainActivity, withMainApplication } = require('expo/config-plugins');

const IOS = /didFinishLaunchingWithOptions[^{]*\{\n/;
const ANDROID = /override fun onCreate\(\) \{\n\s*super\.onCreate\(\)\n/;
const ANDROID_ACTIVITY = /class MainActivity : ReactActivity\(\) \{\n/;
const ANDROID_ACTIVITY_START = /override fun onCreate\(savedInstanceState: Bundle\?\) \{\n/;

/** Creates a function that inserts code after `start` in a native source file, and throws if the file lacks it. */
const createPlugin = (withSource, start) => (config, code) =>
  withSource(config, (result) => {
    const { contents } = result.modResults;
    if (!start.test(contents)) throw new Error(`The native project lacks ${start}.`);
    result.modResults.contents = contents.replace(start, (found) => found + code);
    return result;
  });

module.exports = {
  /** Adds Swift code that runs at launch, before React Native starts. */
  addToIosLaunch: createPlugin(withAppDelegate, IOS),
  /** Adds Kotlin code that runs at launch, before React Native starts. */
  addToAndroidLaunch: createPlugin(withMainApplication, ANDROID),
  /** Adds Kotlin methods to the main activity. */
  addToAndroidActivity: createPlugin(withMainActivity, ANDROID_ACTIVITY),
  /** Adds Kotlin code that runs when the main activity is created, also when Android restores it. */
  addToAndroidActivityStart: createPlugin(withMainActivity, ANDROID_ACTIVITY_START),
};
