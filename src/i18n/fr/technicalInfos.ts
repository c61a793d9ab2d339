export const technicalInfos = {
  screenHeaderTitle: 'Informations techniques',
  copyInfos: 'Copier les informations',
  copied: 'Informations copiées !',
  keys: {
    name: 'Name',
    version: 'Version',
    runtimeVersion: 'Runtime Version',
    isEmergencyLaunch: 'Emergency launch',
    channel: 'Channel',
    updateId: 'Update ID',
    jsEngine: 'JS Engine',
    scheme: 'Scheme',
    buildNumber: 'Build number',
  },
} as const;
