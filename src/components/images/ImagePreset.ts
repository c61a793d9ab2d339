/** Transformations by their names in the image service, whose settings define them. */
export const ImagePreset = {
  Avatar: 'app-avatar',
  Full: 'app-full',
  Preview: 'app-preview',
} as const;

export type ImagePreset = (typeof ImagePreset)[keyof typeof ImagePreset];
