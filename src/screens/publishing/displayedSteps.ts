import type { DisplayedSteps } from '@/components/stepper/types';
import { PublishRideStep } from '@/core/store/publishingSlice';
import type { Translate } from '@/i18n/types';
import FormulaIcon from '@assets/icons/list-checks.svg';
import PackageIcon from '@assets/icons/package.svg';
import RouteIcon from '@assets/icons/route.svg';
import ValidationIcon from '@assets/icons/summary.svg';
import type { Kind } from './kinds';

interface Surroundings {
  t: Translate<'rides'>;
  kind: Kind;
}

/** The circles of the progress indicator above the steps. */
export function getPublishRideDisplayedSteps({ t, kind }: Surroundings): DisplayedSteps {
  return kind === 'relocation' ? getRelocationKindDisplayedSteps(t) : getAllKindDisplayedSteps(t);
}

function getAllKindDisplayedSteps(t: Translate<'rides'>): DisplayedSteps {
  return {
    package: {
      label: t('publish.displayedSteps.package'),
      icon: PackageIcon,
      formSteps: [PublishRideStep.Package],
    },
    route: { label: t('publish.displayedSteps.route'), icon: RouteIcon, formSteps: [PublishRideStep.Route] },
    validation: {
      label: t('publish.displayedSteps.validation'),
      icon: ValidationIcon,
      formSteps: [PublishRideStep.Validation],
    },
  };
}

function getRelocationKindDisplayedSteps(t: Translate<'rides'>): DisplayedSteps {
  return {
    content: {
      label: t('publish.displayedSteps.content'),
      icon: PackageIcon,
      formSteps: [PublishRideStep.RelocationVolume, PublishRideStep.Package],
    },
    route: {
      label: t('publish.displayedSteps.route'),
      icon: RouteIcon,
      formSteps: [PublishRideStep.RelocationRoute],
    },
    formula: {
      label: t('publish.displayedSteps.formula'),
      icon: FormulaIcon,
      formSteps: [PublishRideStep.RelocationFormula],
    },
    validation: {
      label: t('publish.displayedSteps.validation'),
      icon: ValidationIcon,
      formSteps: [PublishRideStep.RelocationValidation],
    },
  };
}
