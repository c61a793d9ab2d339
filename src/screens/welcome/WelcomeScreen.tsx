import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { SlideShow } from '@/components/slideshow/SlideShow';
import {
  SLIDESHOW_INDEX_INDICATOR_BUBBLE_DIMENSIONS,
  SlideShowIndexIndicator,
} from '@/components/slideshow/SlideShowIndexIndicator';
import { useTheme } from '@/components/theme/useTheme';
import { applicationStore } from '@/core/applicationStore';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  getWelcomeSlideShowData,
  type WelcomeAction,
  type WelcomeSlideContent,
} from './getWelcomeSlideShowData';

/** Slides that show once, right after the registration. */
export function WelcomeScreen() {
  useEffect(() => {
    applicationStore.getState().setShowWelcomeScreen(false);
  }, []);

  return (
    <Box flex={1} backgroundColor="background">
      <WelcomeSlideShow />
    </Box>
  );
}

function WelcomeSlideShow() {
  const { t } = useTranslation('welcome', { keyPrefix: 'welcomeSlideShow.slides' });
  const roles = useCurrentUserRoles();
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const { slides, ...action } = getWelcomeSlideShowData({ ...roles, t });

  return (
    <SlideShow
      data={slides}
      renderItem={({ item, index }) => (
        <WelcomeSlide {...action} {...item} index={index} slidesLength={slides.length} />
      )}
      shouldAutoScroll
    >
      <Box position="absolute" left={0} right={0} bottom={bottom + spacing.m} pointerEvents="none">
        <SlideShowIndexIndicator />
      </Box>
    </SlideShow>
  );
}

const ILLUSTRATION_HEIGHT = 150;
const ILLUSTRATION_WIDTH = 200;
const MAX_CONTENT_WIDTH = 500;
const FIRST_TO_SHRINK = 1000;
const styles = StyleSheet.create({ texts: { flexGrow: 0 } });

interface WelcomeSlideProps extends WelcomeSlideContent {
  action: WelcomeAction;
  actionChildren?: string;
  /** From 0. */
  index: number;
  slidesLength: number;
}

function WelcomeSlide({
  action: Action,
  actionChildren,
  illustration: Illustration,
  title,
  description,
  index,
  slidesLength,
}: WelcomeSlideProps) {
  const { t } = useTranslation('welcome', { keyPrefix: 'welcomeSlideShow' });
  const { top, bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const roomForDots = bottom + spacing.m + SLIDESHOW_INDEX_INDICATOR_BUBBLE_DIMENSIONS;

  return (
    <Box flex={1} padding="l" style={{ paddingBottom: roomForDots }}>
      <Box flex={1} alignSelf="center" width="100%" maxWidth={MAX_CONTENT_WIDTH}>
        <Box flex={1} justifyContent="center">
          {/* The picture and the space below it shrink before the text has to scroll, at large text sizes. */}
          <Box
            aria-hidden
            alignSelf="center"
            flexShrink={FIRST_TO_SHRINK}
            width={ILLUSTRATION_WIDTH}
            height={ILLUSTRATION_HEIGHT}
          >
            <Illustration width="100%" height="100%" />
          </Box>
          <Box flexShrink={FIRST_TO_SHRINK} height={spacing.xxl} />
          <ScrollView style={styles.texts}>
            <Text role="heading" variant="heading1" fontFamily="semiBold" color="highlighted">
              {title}
            </Text>
            <Text color="highlighted" marginTop="m">
              {description}
            </Text>
          </ScrollView>
        </Box>
        <Action
          variant="contained"
          color="primary"
          navigationAction="replace"
          disabled={index + 1 !== slidesLength}
          marginTop="m"
          marginBottom="xl"
        >
          {actionChildren}
        </Action>
      </Box>
      {index === 0 && (
        <Box position="absolute" right={spacing.m} top={top + spacing.m}>
          <Action variant="text" color="primary" navigationAction="replace">
            {t('skipSlide')}
          </Action>
        </Box>
      )}
    </Box>
  );
}
