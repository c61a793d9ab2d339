import { Button } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { TOAST_TYPES } from '@/components/toast/types';
import { useToast } from '@/components/toast/useToast';
import { upperFirst } from '@/components/upperFirst';
import { useTranslation } from '@/i18n/useTranslation';

export function ToastsRow() {
  const { t } = useTranslation();
  const { showToast, dismissToast } = useToast();
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      justifyContent="space-evenly"
      gap="s"
      marginTop="m"
    >
      <Text color="highlighted">Toasts :</Text>
      {TOAST_TYPES.map((type) => (
        <Button
          key={type}
          color="tertiary"
          variant="outlined"
          onPress={() =>
            showToast({
              type,
              title: 'An error occurred!',
              subTitle: t('pleaseContactSupport'),
              onPress: dismissToast,
            })
          }
        >
          {upperFirst(type)}
        </Button>
      ))}
    </Box>
  );
}
