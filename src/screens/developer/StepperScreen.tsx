import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { ProgressionStepper } from '@/components/stepper/ProgressionStepper';
import PackageIcon from '@assets/icons/package.svg';
import RouteIcon from '@assets/icons/route.svg';
import UserIcon from '@assets/icons/user.svg';
import { useState } from 'react';
import { GalleryScreen } from './GalleryScreen';

const STEPS = ['volume', 'packages', 'route', 'contact'];
const DISPLAYED_STEPS = {
  content: { label: 'Content', icon: PackageIcon, formSteps: ['volume', 'packages'] },
  route: { label: 'Route', icon: RouteIcon, formSteps: ['route'] },
  contact: { label: 'Contact', icon: UserIcon, formSteps: ['contact'] },
};

export function StepperScreen() {
  const [step, setStep] = useState('volume');
  const nextStep = STEPS[STEPS.indexOf(step) + 1];
  return (
    <GalleryScreen title="Stepper">
      <ProgressionStepper displayedSteps={DISPLAYED_STEPS} currentStepId={step} setStep={setStep} />
      <Text textAlign="center" marginBottom="m">
        {step}
      </Text>
      <Button variant="contained" disabled={!nextStep} onPress={() => nextStep && setStep(nextStep)}>
        Next
      </Button>
    </GalleryScreen>
  );
}
