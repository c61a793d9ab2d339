const { withAndroidManifest } = require('expo/config-plugins');

/** Android tells whether there is a store application only to apps that say that they will ask. */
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
