const { testEnvironment } = require('jest-expo/android/jest-preset');
const PhoneEnvironment = require(testEnvironment);

/** Runs the tests of a project in its time zone. */
module.exports = class extends PhoneEnvironment {
  constructor(config, context) {
    // Tests cannot set the time zone themselves, because their `process.env` is a copy.
    process.env.TZ = config.projectConfig.testEnvironmentOptions.timeZone;
    super(config, context);
  }
};
