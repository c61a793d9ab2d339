/** The tables of texts. A key that its namespace lacks is looked up in `commons`. */
export const NAMESPACES = [
  'commons',
  'authentication',
  'conversations',
  'offers',
  'profile',
  'form',
  'technicalInfos',
  'rides',
  'welcome',
  'transactions',
  'ridesSearch',
  'updates',
  'routes',
] as const;

export type Namespace = (typeof NAMESPACES)[number];
