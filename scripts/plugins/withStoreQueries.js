const { withAndroidManifest } = require('expo/config-plugins');

/** Without this declaration, `Linking.canOpenURL` is false on Android for links to the store app. */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    const { manifest } = result.modResults;
    const intent = {
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'market' } }],
    };
    const [queries = {}] = manifest.queries ?? [];
    queries.intent = [...(queries.intent ?? []), intent];
    manifest.queries = [queries];
    return result;
  });
