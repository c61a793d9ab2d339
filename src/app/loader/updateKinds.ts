/** Over the air, or through the phone's store. */
export const UpdateKinds = { Expo: 'expo', Store: 'store' } as const;

export type UpdateKind = (typeof UpdateKinds)[keyof typeof UpdateKinds];
