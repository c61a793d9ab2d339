const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/** Sets the colour of Android's text cursor, selection handles and dialog buttons. */
module.exports = (config) =>
  withAndroidStyles(config, (result) => {
    result.modResults = AndroidConfig.Styles.assignStylesValue(result.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'colorAccent',
      value: '@color/colorPrimary',
    });
    return result;
  });
