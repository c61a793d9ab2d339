import type { PickedImage } from '@/platform/picked-images/types';
import type { ImagePickerOptions } from 'expo-image-picker';
import type { ButtonProps } from '../buttons/Button';

export interface PickerButtonProps extends Omit<ButtonProps, 'children' | 'onPress'> {
  onImageReception: (image: PickedImage) => unknown;
  /** Stronger than the button's own; a setting without a value removes the default. */
  pickerOptions?: ImagePickerOptions;
}
