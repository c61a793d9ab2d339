import { PublishRideStep, PublishRideType } from '@/core/store/publishingSlice';
import type { WizardData } from '@/forms/wizard/types';
import type { Kind } from './kinds';
import { KIND_STEP } from './KindStep';
import { PackageStep } from './package/PackageStep';
import { getPackageStepDefaultValues, getPackageStepSchema } from './package/packageStepData';
import { RelocationFormulaStep } from './relocation/RelocationFormulaStep';
import { RelocationRouteStep } from './relocation/RelocationRouteStep';
import {
  getRelocationFormulaStepSchema,
  getRelocationRouteStepDefaultValues,
  getRelocationRouteStepSchema,
  getRelocationValidationStepDefaultValues,
  getRelocationValidationStepSchema,
  getRelocationVolumeStepDefaultValues,
  getRelocationVolumeStepSchema,
} from './relocation/relocationStepsData';
import { RelocationValidationStep } from './relocation/RelocationValidationStep';
import { RelocationVolumeStep } from './relocation/RelocationVolumeStep';
import { RouteStep } from './route/PublishRouteStep';
import { getRouteStepDefaultValues, getRouteStepSchema } from './route/publishRouteStepData';
import { ValidationStep } from './validation/ValidationStep';
import { getValidationStepDefaultValues, getValidationStepSchema } from './validation/validationStepData';

export interface RideAnswers {
  rideType: `${PublishRideType}`;
  kind: Kind;
  knowsVolume: boolean;
}

const PACKAGE_STEP = {
  component: PackageStep,
  getValidationSchema: getPackageStepSchema,
  getDefaultValues: getPackageStepDefaultValues,
};

/** The steps in their order. They depend on the kind of ride and, for a move, on whether its volume is known. */
export function getPublishRideWizardData({ rideType, kind, knowsVolume }: RideAnswers): WizardData {
  return {
    ...(rideType === PublishRideType.Regular && { [PublishRideStep.Kind]: KIND_STEP }),
    ...(kind === 'relocation' ? getMoveSteps(knowsVolume) : OBJECTS_STEPS),
  };
}

const OBJECTS_STEPS: WizardData = {
  [PublishRideStep.Package]: PACKAGE_STEP,
  [PublishRideStep.Route]: {
    component: RouteStep,
    getValidationSchema: getRouteStepSchema,
    getDefaultValues: getRouteStepDefaultValues,
  },
  [PublishRideStep.Validation]: {
    component: ValidationStep,
    getValidationSchema: getValidationStepSchema,
    getDefaultValues: getValidationStepDefaultValues,
  },
};

function getMoveSteps(knowsVolume: boolean): WizardData {
  return {
    [PublishRideStep.RelocationVolume]: {
      component: RelocationVolumeStep,
      getValidationSchema: getRelocationVolumeStepSchema,
      getDefaultValues: getRelocationVolumeStepDefaultValues,
    },
    ...(!knowsVolume && { [PublishRideStep.Package]: PACKAGE_STEP }),
    [PublishRideStep.RelocationRoute]: {
      component: RelocationRouteStep,
      getValidationSchema: getRelocationRouteStepSchema,
      getDefaultValues: getRelocationRouteStepDefaultValues,
    },
    [PublishRideStep.RelocationFormula]: {
      component: RelocationFormulaStep,
      getValidationSchema: getRelocationFormulaStepSchema,
      getDefaultValues: () => ({}),
    },
    [PublishRideStep.RelocationValidation]: {
      component: RelocationValidationStep,
      getValidationSchema: getRelocationValidationStepSchema,
      getDefaultValues: getRelocationValidationStepDefaultValues,
    },
  };
}
