import { WEIGHTS } from '@/api/enumerations/objects';
import { Card } from '@/components/cards/Card';
import { Box } from '@/components/primitives/Box';
import { ControlledFormat } from '@/forms/fields/ControlledFormat';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { ControlledSwitch } from '@/forms/fields/ControlledSwitch';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useTranslation } from '@/i18n/useTranslation';
import { useWatch } from 'react-hook-form';
import type { ObjectName, PackageStepValues } from '../stepsValues';

const DIMENSIONS = ['length', 'width', 'height'] as const;
/** The width of the longest label. On narrower screens, the last field wraps instead of the label. */
const DIMENSION_MIN_WIDTH = 88;

/** The exact sizes of an object, or its size class. */
export function DimensionsFields({ name }: { name: ObjectName }) {
  const { t } = useTranslation('rides', {
    keyPrefix: 'publish.steps.package.fields.objects.fields.dimensions',
  });
  const controllerName = `${name}.knowExactDimensions` as const;
  const isKnown = useWatch<PackageStepValues, typeof controllerName>({ name: controllerName });

  return (
    <>
      <Card color="secondary" marginBottom="m">
        {t('preciseDimensionsAttractsMore')}
      </Card>
      <ControlledSwitch<PackageStepValues>
        controllerName={controllerName}
        label={{ on: t('dimensionsKnown'), off: t('dimensionsNotKnown') }}
        marginBottom="m"
      />
      {isKnown ? (
        <Box flexDirection="row" flexWrap="wrap" columnGap="s" rowGap="m">
          {DIMENSIONS.map((dimension) => (
            <ControlledTextField<PackageStepValues>
              key={dimension}
              controllerName={`${name}.dimensions.${dimension}`}
              label={t(`${dimension}.label`)}
              isNumber
              flex={1}
              minWidth={DIMENSION_MIN_WIDTH}
              textFieldProps={{ textInputProps: { placeholder: t(`${dimension}.placeholder`) } }}
            />
          ))}
        </Box>
      ) : (
        <ControlledFormat<PackageStepValues> controllerName={`${name}.format`} />
      )}
    </>
  );
}

/** The exact weight of an object, or its weight class. */
export function WeightsFields({ name }: { name: ObjectName }) {
  const { t } = useTranslation('rides');
  const { t: tWeight } = useTranslation('rides', {
    keyPrefix: 'publish.steps.package.fields.objects.fields.weight',
  });
  const controllerName = `${name}.knowExactWeight` as const;
  const isKnown = useWatch<PackageStepValues, typeof controllerName>({ name: controllerName });

  return (
    <>
      <ControlledSwitch<PackageStepValues>
        controllerName={controllerName}
        label={{ on: tWeight('weightKnown'), off: tWeight('weightNotKnown') }}
        marginBottom="m"
      />
      {isKnown ? (
        <ControlledTextField<PackageStepValues>
          controllerName={`${name}.exactWeight`}
          label={tWeight('exactWeight.label')}
          isNumber
          textFieldProps={{ textInputProps: { placeholder: tWeight('exactWeight.placeholder') } }}
        />
      ) : (
        <ControlledRadioButtons<PackageStepValues>
          controllerName={`${name}.weight`}
          aria-label={tWeight('title')}
          nbPerRow={2}
          items={Object.fromEntries(WEIGHTS.map((key) => [key, { label: t(`commons.weights.${key}`) }]))}
        />
      )}
    </>
  );
}
