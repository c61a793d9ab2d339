const { withAppDelegate, withMainApplication } = require('expo/config-plugins');

const IOS = /didFinishLaunchingWithOptions[^{]*\{\n/;
const ANDROID = /override fun onCreate\(\) \{\n\s*super\.onCreate\(\)\n/;

/** Adds code that a phone runs before anything else of the app. */
const createPlugin = (withSource, start) => (config, code) =>
  withSource(config, (result) => {
    const { contents } = result.modResults;
    if (!start.test(contents)) throw new Error('The native project has no place for code that runs first.');
    result.modResults.contents = contents.replace(start, (found) => found + code);
    return result;
  });

module.exports = {
  addToIosLaunch: createPlugin(withAppDelegate, IOS),
  addToAndroidLaunch: createPlugin(withMainApplication, ANDROID),
};
