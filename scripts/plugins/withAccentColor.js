const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/** Android draws its carets, handles and dialogs in a colour of its own, unless it is told the app's. */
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
