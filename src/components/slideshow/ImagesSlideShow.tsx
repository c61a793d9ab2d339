import { Overlay } from '../sheets/SheetHost';
import { ImagesSlideShowLayer, type ImagesSlideShowLayerProps } from './ImagesSlideShowLayer';

export interface ImagesSlideShowProps extends ImagesSlideShowLayerProps {
  isOpen: boolean;
}

/** Pictures over the whole screen, which two fingers enlarge. */
export function ImagesSlideShow({ isOpen, ...props }: ImagesSlideShowProps) {
  return isOpen ? (
    <Overlay>
      <ImagesSlideShowLayer {...props} />
    </Overlay>
  ) : null;
}
