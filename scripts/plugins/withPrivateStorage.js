const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');
const { addToIosLaunch } = require('./addToNative');

/** Excludes the session, invoices and photos from iOS backups. Files created later are excluded at the next launch. */
const NO_BACKUP = `
    if let documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask).first {
      let storage = documents.appendingPathComponent("mmkv", isDirectory: true)
      try? FileManager.default.createDirectory(at: storage, withIntermediateDirectories: true)
      let contents = try? FileManager.default.contentsOfDirectory(at: documents, includingPropertiesForKeys: nil)
      for var item in [documents] + (contents ?? []) {
        var values = URLResourceValues()
        values.isExcludedFromBackup = true
        try? item.setResourceValues(values)
      }
    }
`;

/** All storage areas of an Android app. */
const DOMAINS = ['root', 'file', 'database', 'sharedpref', 'external'];
const NOTHING = DOMAINS.map((domain) => `    <exclude domain="${domain}" path="." />`).join('\n');

/** `allowBackup: false` in the app configuration does not cover transfers from an old phone to a new one. */
const EXTRACTION_RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${NOTHING}
  </cloud-backup>
  <device-transfer>
${NOTHING}
  </device-transfer>
</data-extraction-rules>
`;

const withExtractionRules = (config) =>
  withDangerousMod(config, [
    'android',
    (result) => {
      const folder = join(result.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'data_extraction_rules.xml'), EXTRACTION_RULES);
      return result;
    },
  ]);

/** Excludes the app's data from backups and from transfers to other phones. */
module.exports = (config) =>
  withAndroidManifest(withExtractionRules(addToIosLaunch(config, NO_BACKUP)), (result) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    return result;
  });
