const { AndroidConfig, withGradleProperties } = require('expo/config-plugins');

/** Android release builds of this size run out of the memory that the template gives them. */
module.exports = (config) =>
  withGradleProperties(config, (result) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      result.modResults,
      'org.gradle.jvmargs',
      '-Xmx4096m -XX:MaxMetaspaceSize=1536m',
    );
    return result;
  });
