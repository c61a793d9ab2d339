import { getErrorMessage } from '@/api/getErrorFromResponse';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../buttons/Button';
import { Box, type BoxProps } from '../primitives/Box';
import { Text } from '../primitives/Text';

interface FailedReadProps extends Omit<BoxProps, 'children'> {
  /** Without it, that something went wrong is all that is said. */
  error?: Error;
  refetch: () => unknown;
  /** Takes the height of one line. */
  isInline?: boolean;
}

/** Stands where data would be: why it is not there, and a way to ask again. */
export function FailedRead({ error, refetch, isInline = false, ...props }: FailedReadProps) {
  const { t } = useTranslation();
  const layout = isInline ? ({ flex: 1, flexDirection: 'row', gap: 'm' } as const) : { gap: 's' as const };
  return (
    <Box role="alert" alignItems="center" {...layout} {...props}>
      <Text
        flex={isInline ? 1 : undefined}
        numberOfLines={isInline ? 1 : undefined}
        color="error"
        textAlign={isInline ? undefined : 'center'}
      >
        {error ? getErrorMessage(error, t) : t('anErrorOccurred')}
      </Text>
      <Button withPadding={!isInline} onPress={() => refetch()}>
        {t('tryAgain')}
      </Button>
    </Box>
  );
}
