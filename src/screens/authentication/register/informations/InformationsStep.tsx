import { StepFooter } from '@/forms/wizard/StepFooter';
import { use } from 'react';
import { RegisterProgressionStepper } from '../RegisterProgressionStepper';
import { RegisterStackContext } from '../RegisterStackContext';
import { RegisterStepLayout } from '../RegisterStepLayout';
import { CustomerOrProKinds } from '../roles/kinds';
import { CompanyInformationForm } from './company/CompanyInformationForm';
import { PersonalInformationStepForm } from './PersonalInformationStepForm';

export function InformationsStep() {
  const { stepsValues } = use(RegisterStackContext);
  return (
    <RegisterStepLayout footer={<StepFooter />}>
      <RegisterProgressionStepper />
      <PersonalInformationStepForm />
      {stepsValues.customerOrPro?.kind === CustomerOrProKinds.Pro && <CompanyInformationForm />}
    </RegisterStepLayout>
  );
}
