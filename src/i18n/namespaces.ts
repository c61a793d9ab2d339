/** The tables of texts; `commons` also answers for a key that its namespace lacks. */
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
