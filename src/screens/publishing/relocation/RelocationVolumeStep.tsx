import { CardSelectable } from '@/components/cards/CardSelectable';
import { CardSelectableText } from '@/components/cards/CardSelectableText';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { FormField } from '@/forms/fields/FormField';
import { useTranslation } from '@/i18n/useTranslation';
import VolumeIcon from '@assets/icons/volume.svg';
import { type ReactNode, useEffect } from 'react';
import { useController } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { usePublishRideStack } from '../PublishRideStackContext';
import { PublishStepLayout } from '../PublishStepLayout';
import type { RelocationVolumeStepValues } from '../stepsValues';

const ICON_SIZE = 24;
const ICON_TILE_WIDTH = 64;

/** Asks for the volume of a move, or leads to a step that lists its objects. */
export function RelocationVolumeStep() {
  const { setKnowsVolume } = usePublishRideStack();
  const { field, fieldState } = useController<RelocationVolumeStepValues, 'knowsVolume'>({
    name: 'knowsVolume',
  });
  const knowsVolume = field.value;
  // Tell the wizard the answer, on which its list of steps depends.
  useEffect(() => setKnowsVolume(knowsVolume), [knowsVolume, setKnowsVolume]);

  return (
    <PublishStepLayout>
      <FormField error={fieldState.error} controllerName={field.name}>
        <Box role="radiogroup" gap="m">
          <VolumeChoice answer="true" isSelected={knowsVolume} onPress={() => field.onChange(true)}>
            {knowsVolume && <VolumeField />}
          </VolumeChoice>
          {knowsVolume && <RelocationVolumeStepHint marginLeft="l" />}
          <VolumeChoice answer="false" isSelected={!knowsVolume} onPress={() => field.onChange(false)} />
        </Box>
      </FormField>
    </PublishStepLayout>
  );
}

interface VolumeChoiceProps {
  answer: 'true' | 'false';
  isSelected: boolean;
  onPress: () => void;
  children?: ReactNode;
}

function VolumeChoice({ answer, isSelected, onPress, children }: VolumeChoiceProps) {
  const { t } = useTranslation('rides', {
    keyPrefix: `publish.steps.relocationVolume.fields.knowsVolume.${answer}`,
  });
  return (
    <CardSelectable isSelected={isSelected} onPress={onPress} aria-label={t('title')} overflow="hidden">
      <Box flexDirection="row">
        <Box
          width={ICON_TILE_WIDTH}
          alignItems="center"
          justifyContent="center"
          backgroundColor="surfaceLight"
        >
          <SvgIcon icon={VolumeIcon} width={ICON_SIZE} height={ICON_SIZE} color="primary" />
        </Box>
        <Box flex={1} padding="m">
          <CardSelectableText variant="heading3" fontFamily="bold">
            {t('title')}
          </CardSelectableText>
          <CardSelectableText keepBaseColor marginTop="xs">
            {t('content')}
          </CardSelectableText>
          {children}
        </Box>
      </Box>
    </CardSelectable>
  );
}

function VolumeField() {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.relocationVolume.fields.volume' });
  return (
    <ControlledTextField<RelocationVolumeStepValues>
      controllerName="volume"
      label={t('label')}
      isNumber
      marginTop="m"
      textFieldProps={{ textInputProps: { placeholder: t('placeholder') } }}
    />
  );
}

/** A table with the usual volume of a household by the surface of its home. */
function RelocationVolumeStepHint(props: { marginLeft: 'l' }) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.relocationVolume.fields.volume.hint' });
  const rows = t('table.content');
  const headers = t('table.headers');
  return (
    <AnimatedBox entering={FadeIn} {...props}>
      <Text role="heading" variant="heading3" color="highlighted" marginBottom="s">
        {t('title')}
      </Text>
      <HintRow cells={headers} isHeader />
      {rows.map((cells) => (
        <HintRow key={cells[0]} cells={cells} />
      ))}
      <Text color="highlighted" marginTop="s">
        {t('table.footer')}
      </Text>
    </AnimatedBox>
  );
}

function HintRow({ cells, isHeader = false }: { cells: readonly string[]; isHeader?: boolean }) {
  return (
    <Box flexDirection="row" paddingVertical="xs" gap="s">
      {cells.map((cell) => (
        <Text
          key={cell}
          flex={1}
          variant="bodySmall"
          fontFamily={isHeader ? 'bold' : 'semiBold'}
          color={isHeader ? 'highlighted' : undefined}
        >
          {cell}
        </Text>
      ))}
    </Box>
  );
}
