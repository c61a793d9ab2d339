import { WizardScrollView, type WizardScrollViewProps } from '@/forms/wizard/WizardScrollView';
import type { ReactNode } from 'react';

interface RegisterStepLayoutProps {
  children: ReactNode;
  footer: ReactNode;
  wizardScrollViewProps?: Omit<WizardScrollViewProps, 'children'>;
}

export function RegisterStepLayout({ children, footer, wizardScrollViewProps }: RegisterStepLayoutProps) {
  return (
    <WizardScrollView {...wizardScrollViewProps}>
      {children}
      {footer}
    </WizardScrollView>
  );
}
