/** The named transformations of the image service; what each does is set there. */
export const ImagePreset = {
  Avatar: 'app-avatar',
  Full: 'app-full',
  Preview: 'app-preview',
} as const;

export type ImagePreset = (typeof ImagePreset)[keyof typeof ImagePreset];
