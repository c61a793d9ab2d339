import { useTheme } from '@/components/theme/useTheme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RegisterStepLayout } from '../RegisterStepLayout';
import { EmailStepContent } from './EmailStepContent';
import { EmailStepFooter } from './EmailStepFooter';

export function EmailStep() {
  const { top } = useSafeAreaInsets();
  const { spacing } = useTheme();

  return (
    <RegisterStepLayout
      footer={<EmailStepFooter />}
      wizardScrollViewProps={{ contentContainerStyle: { paddingTop: top + spacing.lToXl } }}
    >
      <EmailStepContent />
    </RegisterStepLayout>
  );
}
