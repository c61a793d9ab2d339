import type { FooterError } from '@/forms/wizard/StepFooterContext';
import { useState } from 'react';
import { RegisterStepLayout } from '../../RegisterStepLayout';
import { VerifyCodeSubStepContent } from './VerifyCodeSubStepContent';
import { VerifyCodeSubStepFooter } from './VerifyCodeSubStepFooter';

export function VerifyCodeSubStep() {
  const [error, setError] = useState<FooterError>();
  return (
    <RegisterStepLayout footer={<VerifyCodeSubStepFooter error={error} setError={setError} />}>
      <VerifyCodeSubStepContent setError={setError} />
    </RegisterStepLayout>
  );
}
