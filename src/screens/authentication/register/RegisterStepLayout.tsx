import { WizardScrollView, type WizardScrollViewProps } from '@/forms/wizard/WizardScrollView';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { useFormContext } from 'react-hook-form';
import { RegisterStackContext } from './RegisterStackContext';
import type { RegisterSteps } from './registerSteps';

interface RegisterStepLayoutProps {
  children: ReactNode;
  footer: ReactNode;
  wizardScrollViewProps?: Omit<WizardScrollViewProps, 'children'>;
}

export function RegisterStepLayout({ children, footer, wizardScrollViewProps }: RegisterStepLayoutProps) {
  const { setOpenStep } = use(RegisterStackContext);
  const { step } = useStepNavigation();
  const { getValues } = useFormContext();
  useFocusEffect(() => setOpenStep({ step: step as RegisterSteps, getValues }));

  return (
    <WizardScrollView {...wizardScrollViewProps}>
      {children}
      {footer}
    </WizardScrollView>
  );
}
