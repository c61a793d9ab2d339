const { withAppDelegate } = require('expo/config-plugins');

/** Where the app's storage lies on iPhones, and what it must not reach: a backup holds the session and its key. */
const EXCLUSION = `
    if var storage = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask).first?
      .appendingPathComponent("mmkv", isDirectory: true)
    {
      try? FileManager.default.createDirectory(at: storage, withIntermediateDirectories: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try? storage.setResourceValues(values)
    }
`;

const LAUNCH = /didFinishLaunchingWithOptions[^{]*\{\n/;

/** Leaves what the app keeps out of the backups of iPhones; Android is told so in the app's configuration. */
module.exports = (config) =>
  withAppDelegate(config, (result) => {
    const { contents } = result.modResults;
    if (!LAUNCH.test(contents))
      throw new Error('The iPhone project has no place for the rule about backups.');
    result.modResults.contents = contents.replace(LAUNCH, (start) => start + EXCLUSION);
    return result;
  });
