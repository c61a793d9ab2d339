import { Box } from '@/components/primitives/Box';
import { SlideShow } from '@/components/slideshow/SlideShow';
import { SlideShowIndexIndicator } from '@/components/slideshow/SlideShowIndexIndicator';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getWelcomeSlideShowData } from './getWelcomeSlideShowData';
import { WelcomeSlide } from './WelcomeSlide';

export function WelcomeSlideShow() {
  const { t } = useTranslation('welcome', { keyPrefix: 'welcomeSlideShow.slides' });
  const { currentUser } = useCurrentUser();
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const { slides, ...action } = getWelcomeSlideShowData({
    role: currentUser?.role,
    customerRole: currentUser?.customer_role,
    t,
  });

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
