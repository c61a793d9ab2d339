import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface GalleryScreenProps {
  title: string;
  scrolls?: boolean;
  /** Buttons to show in the header. */
  actions?: ReactNode;
  children: ReactNode;
}

/** The header and the container of each screen in the catalogue. */
export function GalleryScreen({ title, scrolls = true, actions, children }: GalleryScreenProps) {
  const { bottom } = useSafeAreaInsets();
  const content = (
    <Box flex={scrolls ? undefined : 1} padding="m" style={{ marginBottom: bottom }}>
      {children}
    </Box>
  );
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={title}>
        {actions}
      </ScreenHeader>
      {scrolls ? <ScrollView>{content}</ScrollView> : content}
    </Box>
  );
}
