import { useTranslation } from '@/i18n/useTranslation';
import ErrorIllustration from '@assets/illustrations/error.svg';
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { Text } from '../primitives/Text';
import { GoBackButton } from './GoBackButton';

interface IllustratedErrorProps extends BoxProps {
  title?: string;
  message?: string;
  showGoBackButton?: boolean;
  /** Other buttons, above the one that goes back. */
  children?: ReactNode;
}

export function IllustratedError({
  title,
  message,
  showGoBackButton = true,
  children,
  ...props
}: IllustratedErrorProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'illustratedError' });
  return (
    <Box alignItems="center" paddingHorizontal="sToM" {...props}>
      <Box aria-hidden>
        <ErrorIllustration />
      </Box>
      <Text role="heading" variant="heading1" color="highlighted" textAlign="center" marginTop="xl">
        {title || t('title')}
      </Text>
      <Text textAlign="center" marginTop="l">
        {message || t('message')}
      </Text>
      {children && <Box marginTop="l">{children}</Box>}
      {showGoBackButton && (
        <GoBackButton allowDefaultingToInitialScreen variant="contained" marginTop="l">
          {t('goBackButton.label')}
        </GoBackButton>
      )}
    </Box>
  );
}
