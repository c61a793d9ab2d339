const { testEnvironment } = require('jest-expo/android/jest-preset');
const PhoneEnvironment = require(testEnvironment);

/** A phone in the time zone of its project. */
module.exports = class extends PhoneEnvironment {
  constructor(config, context) {
    // Here, since tests have only a copy of the process's variables.
    process.env.TZ = config.projectConfig.testEnvironmentOptions.timeZone;
    super(config, context);
  }
};
