import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';

interface ApplyButtonProps extends Omit<ButtonProps, 'children'> {
  ridesCount: number | undefined;
  /** The number could not be had: the button then promises none. */
  hasFailed?: boolean;
}

/** Applies the criteria and says how many rides they give. */
export function ApplyButton({ ridesCount, hasFailed = false, ...props }: ApplyButtonProps) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.actions.applyButton.label' });
  const countLabel = ridesCount ? t('withRides', { count: ridesCount }) : t('noRide');
  return (
    <Box flex={1}>
      <Button variant="containedShadowed" color="primary" paddingHorizontal="s" {...props}>
        {hasFailed ? t('default') : countLabel}
      </Button>
    </Box>
  );
}
