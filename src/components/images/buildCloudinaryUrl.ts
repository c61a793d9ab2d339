import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import type { ImagePreset } from './ImagePreset';

interface StoredPicture {
  /** The image's key in the image service. */
  key: string;
  preset: ImagePreset;
}

/** The address of an image in the image service. In tests, keys are addresses already. */
export function buildCloudinaryUrl({ key, preset }: StoredPicture): string {
  const { NODE_ENV, cloudinaryName } = ENVIRONMENT_VARIABLES;
  if (NODE_ENV === 'test') return key;

  const path = encodeURIComponent(key).replaceAll('%3A', ':').replaceAll('%2F', '/');
  return `https://res.cloudinary.com/${cloudinaryName}/image/upload/q_auto,t_${preset},f_auto/${path}`;
}
