import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { Box } from '@/components/primitives/Box';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

const CENTRED = { flexGrow: 1, justifyContent: 'center' } as const;

export function OutcomeLayout({ title, children }: { title: string | undefined; children: ReactNode }) {
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader
        label={
          <ScreenHeaderTitle variant="heading2" animated>
            {title}
          </ScreenHeaderTitle>
        }
        showGoBackTouchable
      />
      <ScrollView contentContainerStyle={CENTRED}>
        <Box padding="l" alignItems="center">
          {children}
        </Box>
      </ScrollView>
    </Box>
  );
}
