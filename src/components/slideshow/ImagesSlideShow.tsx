import { useTranslation } from '@/i18n/useTranslation';
import { holdBackButton } from '@/platform/back-button';
import { watchEscapeKey } from '@/platform/escape-key';
import { Layer } from '@/platform/layers';
import CloseIcon from '@assets/icons/close.svg';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '../buttons/IconButton';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { Fade } from '../primitives/Fade';
import { Overlay, useStackedLayer } from '../sheets/SheetHost';
import { useTheme } from '../theme/useTheme';
import { SlideShow } from './SlideShow';
import { SlideShowImage, type SlideShowPicture } from './SlideShowImage';
import { SlideShowIndexIndicator } from './SlideShowIndexIndicator';

interface ImagesSlideShowProps extends ImagesSlideShowLayerProps {
  isOpen: boolean;
}

/** Images that fill the screen, with pinch to zoom. */
export function ImagesSlideShow({ isOpen, ...props }: ImagesSlideShowProps) {
  return isOpen ? (
    <Overlay>
      <ImagesSlideShowLayer {...props} />
    </Overlay>
  ) : null;
}

interface ImagesSlideShowLayerProps {
  images: SlideShowPicture[];
  /** Index of the image to show first. */
  focusedIndex?: number;
  onClose: () => void;
}

function ImagesSlideShowLayer({ images, focusedIndex, onClose }: ImagesSlideShowLayerProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const [isPinching, setIsPinching] = useState(false);

  useStackedLayer({ covers: true, close: onClose });

  const close = useEffectEvent(onClose);
  useEffect(() => watchEscapeKey(() => close()), []);
  useEffect(() => holdBackButton(() => close()), []);

  return (
    <AnimatedBox
      entering={FadeIn}
      exiting={FadeOut}
      zIndex="front"
      backgroundColor="imagesSlideShowBackground"
      style={StyleSheet.absoluteFill}
    >
      <Layer
        isCovered={false}
        takesFocus
        role="dialog"
        aria-modal
        onAccessibilityEscape={onClose}
        style={styles.fill}
      >
        <SlideShow
          data={images}
          index={focusedIndex}
          scrollEnabled={!isPinching}
          renderItem={({ item }) => <SlideShowImage image={item} setIsPinching={setIsPinching} />}
        >
          <Fade
            isShown={!isPinching}
            pointerEvents="none"
            position="absolute"
            bottom={bottom || spacing.m}
            left={0}
            right={0}
          >
            <SlideShowIndexIndicator />
          </Fade>
        </SlideShow>
        <Fade isShown={!isPinching} position="absolute" top={top || spacing.m} right={spacing.m}>
          <IconButton icon={CloseIcon} aria-label={t('close')} onPress={onClose} />
        </Fade>
      </Layer>
    </AnimatedBox>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
