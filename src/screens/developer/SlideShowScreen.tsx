import { Accordion, AccordionHeader } from '@/components/Accordion';
import { Button } from '@/components/buttons/Button';
import { ImagePreset } from '@/components/images/ImagePreset';
import { ProgressiveImage } from '@/components/images/ProgressiveImage';
import { useCallbackOpen } from '@/components/page/useCallbackOpen';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { ImagesSlideShow } from '@/components/slideshow/ImagesSlideShow';
import { SlideShow } from '@/components/slideshow/SlideShow';
import { SlideShowIndexIndicator } from '@/components/slideshow/SlideShowIndexIndicator';
import { useTheme } from '@/components/theme/useTheme';
import { useState } from 'react';
import { GalleryScreen } from './GalleryScreen';

const SLIDES = ['One', 'Two', 'Three', 'Four'];
const SLIDES_HEIGHT = 160;
const AUTO_SCROLL_INTERVAL = 1500;

/** Images that the sandbox serves. */
const PICTURES = [1, 2, 3].map((number) => ({ key: `/images/objects/velo-${number}.svg` }));

export function SlideShowScreen() {
  const { spacing } = useTheme();
  const [openPicture, setOpenPicture] = useState<number>();
  const [isExpended, , , , toggle] = useCallbackOpen();

  return (
    <GalleryScreen title="SlideShow">
      {/* Slides are as wide as the window, so the container must extend over the screen's padding. */}
      <Box height={SLIDES_HEIGHT} style={{ marginHorizontal: -spacing.m }}>
        <SlideShow
          data={SLIDES}
          shouldAutoScroll
          autoScrollInterval={AUTO_SCROLL_INTERVAL}
          renderItem={({ item }) => (
            <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="surface">
              <Text variant="heading1">{item}</Text>
            </Box>
          )}
        >
          <Box position="absolute" bottom={spacing.m} left={0} right={0} pointerEvents="none">
            <SlideShowIndexIndicator />
          </Box>
        </SlideShow>
      </Box>
      <Box flexDirection="row" gap="s" marginVertical="m">
        {PICTURES.map(({ key }, index) => (
          <Button key={key} flex={1} withPadding={false} onPress={() => setOpenPicture(index)}>
            {`Picture ${index + 1}`}
          </Button>
        ))}
      </Box>
      <Box height={SLIDES_HEIGHT}>
        <ProgressiveImage urlKey={PICTURES[0]?.key} preset={ImagePreset.Preview} />
      </Box>
      <ImagesSlideShow
        images={PICTURES}
        isOpen={openPicture !== undefined}
        focusedIndex={openPicture}
        onClose={() => setOpenPicture(undefined)}
      />
      <Accordion
        marginTop="m"
        backgroundColor="surface"
        isExpended={isExpended}
        onPress={toggle}
        header={<AccordionHeader>Details</AccordionHeader>}
      >
        <Text marginTop="s">What was folded.</Text>
      </Accordion>
    </GalleryScreen>
  );
}
