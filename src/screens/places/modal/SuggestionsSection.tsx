import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Text } from '@/components/primitives/Text';
import type { ReactNode } from 'react';
import { FadeIn, FadeOut } from 'react-native-reanimated';

interface SuggestionsSectionProps {
  title: string;
  children: ReactNode;
}

export function SuggestionsSection({ title, children }: SuggestionsSectionProps) {
  return (
    <AnimatedBox entering={FadeIn} exiting={FadeOut} marginBottom="l">
      <Text role="heading" fontFamily="medium" marginBottom="m">
        {title}
      </Text>
      {children}
    </AnimatedBox>
  );
}
