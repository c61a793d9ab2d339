import { Divider } from '@/components/page/Divider';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { ComponentProps } from 'react';

export function OrDivider(props: Omit<ComponentProps<typeof Divider>, 'children'>) {
  const { t } = useTranslation();

  return (
    <Divider width="50%" maxWidth={300} alignSelf="center" {...props}>
      <Text color="highlighted">{t('or')}</Text>
    </Divider>
  );
}
