import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Card } from '@/components/cards/Card';
import { ShortDivider } from '@/components/page/Divider';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { ControlledImagesPicker } from '@/forms/fields/ControlledImagesPicker';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useTranslation } from '@/i18n/useTranslation';
import RemoveIcon from '@assets/icons/trash.svg';
import type { ReactNode } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { usePublishRideStack } from '../PublishRideStackContext';
import type { ObjectName, PackageStepValues } from '../stepsValues';
import { useDidMatchAtSomePoint } from '@/core/useDidMatchAtSomePoint';
import { DimensionsFields, WeightsFields } from './SizeFields';
import { TitleField } from './TitleField';

const QUANTITY_FIELD_TEXT_FIELD_WIDTH = 56;

const REMOVE_ICON_SIZE = 18;

interface ObjectFieldsProps {
  index: number;
  /** Removes the object. Undefined for the first one, which cannot be removed. */
  onRemove?: () => void;
}

/** The fields of one object. Each section appears once the section before it is filled in. */
export function ObjectFields({ index, onRemove }: ObjectFieldsProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.package.fields.objects' });
  const { kind } = usePublishRideStack();
  const name: ObjectName = `objects.${index}`;
  const { hasSize, hasWeight, hasPhotos } = useReachedSections(name);

  return (
    <Box
      borderWidth={1}
      borderColor="secondary"
      borderRadius="s"
      padding="m"
      marginTop={index > 0 ? 'l' : undefined}
    >
      <Box flexDirection="row" alignItems="center">
        <Text role="heading" flex={1} variant="heading3" fontFamily="bold" color="highlighted">
          {t('label')}
        </Text>
        {onRemove && (
          <PressableHighlight
            aria-label={ACCESSIBILITY_NAMES.removeObject}
            hitSlop={13}
            marginLeft="m"
            onPress={onRemove}
          >
            <SvgIcon icon={RemoveIcon} width={REMOVE_ICON_SIZE} height={REMOVE_ICON_SIZE} color="error" />
          </PressableHighlight>
        )}
      </Box>
      <Box flexDirection="row" marginTop="m" gap="m">
        <ControlledTextField<PackageStepValues>
          controllerName={`${name}.quantity`}
          label={t('fields.quantity.label')}
          isNumber
          textFieldProps={{
            width: QUANTITY_FIELD_TEXT_FIELD_WIDTH,
            textInputProps: { placeholder: t('fields.quantity.placeholder') },
          }}
        />
        <TitleField name={name} flex={1} />
      </Box>
      {hasSize && (
        <Section title={t('fields.dimensions.title')}>
          <DimensionsFields name={name} />
        </Section>
      )}
      {hasWeight && (
        <Section title={t('fields.weight.title')}>
          <WeightsFields name={name} />
        </Section>
      )}
      {/* Ask for photos here, except for a move, which has them in its last step. */}
      {hasPhotos && kind !== 'relocation' && (
        <Section title={t('fields.images.title')}>
          <Card color="secondary" marginBottom="m">
            {t('fields.images.ridesWithPictureAttractsMore')}
          </Card>
          <ControlledImagesPicker<PackageStepValues> controllerName={`${name}.images`} keepsPhotos />
        </Section>
      )}
    </Box>
  );
}

function useReachedSections(name: ObjectName) {
  const { control } = useFormContext<PackageStepValues>();
  const [title, length, width, height, format, exactWeight, weight] = useWatch({
    control,
    name: [
      `${name}.title`,
      `${name}.dimensions.length`,
      `${name}.dimensions.width`,
      `${name}.dimensions.height`,
      `${name}.format`,
      `${name}.exactWeight`,
      `${name}.weight`,
    ],
  });
  const isSized = Boolean((length && width && height) || format);
  const isWeighed = Boolean(exactWeight || weight);

  const hasSize = useDidMatchAtSomePoint({ x: Boolean(title), match: true });
  const hasWeight = useDidMatchAtSomePoint({ x: hasSize && isSized, match: true });
  const hasPhotos = useDidMatchAtSomePoint({ x: hasWeight && isWeighed, match: true });
  return { hasSize, hasWeight, hasPhotos };
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <AnimatedBox entering={FadeIn}>
      <ShortDivider marginVertical="m" />
      <Text role="heading" variant="heading3" fontFamily="bold" color="highlighted" marginBottom="m">
        {title}
      </Text>
      {children}
    </AnimatedBox>
  );
}
