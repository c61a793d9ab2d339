import { FORMATS, type Format } from '@/api/enumerations/objects';
import { CardSelectable } from '@/components/cards/CardSelectable';
import { CardSelectableText } from '@/components/cards/CardSelectableText';
import { Box } from '@/components/primitives/Box';
import { type SvgComponent, SvgIcon } from '@/components/primitives/SvgIcon';
import { useTranslation } from '@/i18n/useTranslation';
import FormatLIcon from '@assets/icons/format-l.svg';
import FormatMIcon from '@assets/icons/format-m.svg';
import FormatSIcon from '@assets/icons/format-s.svg';
import FormatXlIcon from '@assets/icons/format-xl.svg';
import FormatXxlIcon from '@assets/icons/format-xxl.svg';
import { createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';

/** The size classes that an object can have. Larger contents ("xxxl") are published as a move. */
type SelectableFormat = Exclude<Format, 'xxxl'>;

const ICONS: Record<SelectableFormat, SvgComponent> = {
  s: FormatSIcon,
  m: FormatMIcon,
  l: FormatLIcon,
  xl: FormatXlIcon,
  xxl: FormatXxlIcon,
};
const ICON_SIZE = 24;

const LARGEST_FIRST = FORMATS.filter((format) => format !== 'xxxl').reverse();

interface FormatSelectProps extends Omit<FormFieldProps, 'children'> {
  value: Format | null | undefined;
  onChange: (format: Format) => void;
  displayedFormats?: readonly SelectableFormat[];
}

/** The field without a form: it shows the `value` that it is given. */
function MemoizedFormFormatSelect({
  value,
  onChange,
  displayedFormats = LARGEST_FIRST,
  ...props
}: FormatSelectProps) {
  return (
    <FormField {...props}>
      <Box role="radiogroup" aria-label={props.label} gap="s">
        {displayedFormats.map((format) => (
          <FormatsItem
            key={format}
            format={format}
            isSelected={format === value}
            onPress={() => onChange(format)}
          />
        ))}
      </Box>
    </FormField>
  );
}

interface FormatsItemProps {
  format: SelectableFormat;
  isSelected: boolean;
  onPress: () => void;
}

function FormatsItem({ format, isSelected, onPress }: FormatsItemProps) {
  const { t } = useTranslation('rides', { keyPrefix: `commons.formats.${format}` });
  return (
    <CardSelectable isSelected={isSelected} onPress={onPress} padding="m">
      <Box flexDirection="row" alignItems="center">
        <SvgIcon
          icon={ICONS[format]}
          width={ICON_SIZE}
          height={ICON_SIZE}
          color={isSelected ? 'iconSelected' : 'iconHighlighted'}
          marginRight="m"
        />
        <Box flex={1}>
          <CardSelectableText fontFamily="bold">{t('label')}</CardSelectableText>
          <CardSelectableText keepBaseColor variant="bodySmall" numberOfLines={3}>
            {t('description')}
          </CardSelectableText>
        </Box>
      </Box>
    </CardSelectable>
  );
}

/** The size class of an object, with examples for each class. */
export const ControlledFormat = createControlledField<FormatSelectProps>(MemoizedFormFormatSelect);
