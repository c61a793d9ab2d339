import { useState } from 'react';
import { RegisterStepLayout } from '../../RegisterStepLayout';
import { VerifyCodeSubStepContent } from './VerifyCodeSubStepContent';
import { VerifyCodeSubStepFooter } from './VerifyCodeSubStepFooter';

export function VerifyCodeSubStep() {
  const [error, setError] = useState<Error>();
  return (
    <RegisterStepLayout footer={<VerifyCodeSubStepFooter error={error} setError={setError} />}>
      <VerifyCodeSubStepContent setError={setError} />
    </RegisterStepLayout>
  );
}
