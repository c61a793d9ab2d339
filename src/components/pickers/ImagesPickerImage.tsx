import type { PickedImage } from '@/platform/picked-images/types';
import { useRef } from 'react';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import { PressableHighlight } from '../buttons/PressableHighlight';
import { Image } from '../images/Image';
import type { BottomModalHandle } from '../sheets/types';
import { ImagesPickerImageModal } from './ImagesPickerImageModal';

const SIZE = 80;

interface ImagesPickerImageProps {
  uri: string;
  onRemove: () => unknown;
  onUpdate: (image: PickedImage) => unknown;
}

/** A picture that was picked; a press offers to replace or remove it. */
export function ImagesPickerImage({ uri, onRemove, onUpdate }: ImagesPickerImageProps) {
  const modal = useRef<BottomModalHandle>(null);

  const handleUpdate = (image: PickedImage) => {
    modal.current?.dismiss();
    onUpdate(image);
  };

  return (
    <>
      <PressableHighlight
        aria-label={ACCESSIBILITY_NAMES.pickedImage}
        width={SIZE}
        height={SIZE}
        borderRadius="s"
        backgroundColor="placeholder"
        onPress={() => modal.current?.present()}
      >
        <Image source={{ uri }} width="100%" height="100%" borderRadius="s" />
      </PressableHighlight>
      <ImagesPickerImageModal ref={modal} onRemove={onRemove} onUpdate={handleUpdate} />
    </>
  );
}
