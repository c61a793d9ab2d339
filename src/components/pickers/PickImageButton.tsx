import type { PickedImage } from '@/platform/picked-images/types';
import { launchImageLibraryAsync } from 'expo-image-picker';
import type { ReactNode } from 'react';
import { PickImageButtonContent } from './PickImageButtonContent';

interface PickImageButtonProps {
  onPick: (image: PickedImage) => unknown;
  children?: ReactNode;
}

/** Takes one picture from the device's library. */
export function PickImageButton({ onPick, children }: PickImageButtonProps) {
  const pickImage = async () => {
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality: 1 });
    if (assets?.[0]) onPick(assets[0]);
  };
  return <PickImageButtonContent onPress={pickImage}>{children}</PickImageButtonContent>;
}
