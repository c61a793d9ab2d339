import { useTranslation } from '@/i18n/useTranslation';
import { Box, type BoxProps } from '../primitives/Box';
import { DismissBottomModalButton } from '../sheets/DismissBottomModalButton';

interface DateSheetButtonsProps extends Omit<BoxProps, 'children'> {
  onValidate?: () => void;
  onDelete: () => void;
}

/** The buttons at the end of a sheet in which days are chosen. */
export function DateSheetButtons({ onValidate, onDelete, ...props }: DateSheetButtonsProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'datePicker' });
  return (
    <Box gap="s" {...props}>
      <DismissBottomModalButton variant="contained" onPress={onValidate}>
        {t('validate')}
      </DismissBottomModalButton>
      <DismissBottomModalButton variant="contained" color="secondary" onPress={onDelete}>
        {t('delete')}
      </DismissBottomModalButton>
    </Box>
  );
}
