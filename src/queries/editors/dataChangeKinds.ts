/** What has happened to a record on the server. */
export const DataChangeKinds = { Replace: 'replace', Remove: 'remove', Add: 'add' } as const;
export type DataChangeKind = (typeof DataChangeKinds)[keyof typeof DataChangeKinds];
