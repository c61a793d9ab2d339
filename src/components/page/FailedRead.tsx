import { getErrorMessage } from '@/api/getErrorFromResponse';
import { useTranslation } from '@/i18n/useTranslation';
import { useState } from 'react';
import { Button } from '../buttons/Button';
import { IllustratedError } from '../buttons/IllustratedError';
import { Box, type BoxProps } from '../primitives/Box';
import { Text } from '../primitives/Text';
import { useAnnouncement } from '../useAnnouncement';

const LAYOUTS = {
  line: { flex: 1, flexDirection: 'row', gap: 'm' },
  block: { gap: 's' },
  /** An error that fills the screen and can have a back button. */
  screen: {},
} as const;

interface FailedReadProps extends Omit<BoxProps, 'children'> {
  /** The error whose message is shown. Without it, the message is a general one. */
  error?: Error;
  refetch: () => unknown;
  size?: keyof typeof LAYOUTS;
  /** Shows a back button, only with the size "screen". */
  showGoBackButton?: boolean;
}

/** Shown in place of data that could not be loaded: the error message and a button that refetches. */
export function FailedRead({ error, refetch, size = 'block', showGoBackButton, ...props }: FailedReadProps) {
  const { t } = useTranslation();
  const [isTrying, setIsTrying] = useState(false);
  const tryAgain = async () => {
    setIsTrying(true);
    await Promise.resolve(refetch()).finally(() => setIsTrying(false));
  };

  const isLine = size === 'line';
  const message = error && getErrorMessage(error, t);
  // Errors of single lines are small parts of a screen, and several may fail at once.
  useAnnouncement(isLine ? undefined : (message ?? t('anErrorOccurred')));
  const button = (
    <Button withPadding={!isLine} loading={isTrying} onPress={tryAgain}>
      {t('tryAgain')}
    </Button>
  );

  return (
    <Box role="alert" alignItems="center" {...LAYOUTS[size]} {...props}>
      {size === 'screen' ? (
        <IllustratedError message={message} showGoBackButton={showGoBackButton}>
          {button}
        </IllustratedError>
      ) : (
        <>
          <Text
            flex={isLine ? 1 : undefined}
            numberOfLines={isLine ? 1 : undefined}
            color="error"
            textAlign={isLine ? undefined : 'center'}
          >
            {message ?? t('anErrorOccurred')}
          </Text>
          {button}
        </>
      )}
    </Box>
  );
}
