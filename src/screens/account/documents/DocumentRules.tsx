import { Card, type CardProps, CardText } from '@/components/cards/Card';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';

export const DocumentsUsableFormat = { PDF: 'pdf', JPG: 'jpeg', PNG: 'png' } as const;

type Format = (typeof DocumentsUsableFormat)[keyof typeof DocumentsUsableFormat];

const DEFAULT_DOCUMENTS_FORMATS: Format[] = Object.values(DocumentsUsableFormat);

interface DocumentRulesProps extends Omit<CardProps, 'children' | 'color'> {
  formats?: Format[];
}

/** Lists what photos and scans of documents must look like to be accepted. */
export function DocumentRules({ formats = DEFAULT_DOCUMENTS_FORMATS, ...props }: DocumentRulesProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'documentRules' });
  const { t: tCommons } = useTranslation();
  const names = formats.map((format) => format.toUpperCase());
  const last = names.pop() ?? '';

  return (
    <Card color="secondary" {...props}>
      <CardText>{t('title')}</CardText>
      {[
        t('inColor'),
        t('complete'),
        t('lisible'),
        t('format', { formats: names.length > 0 ? `${names.join(', ')} ${tCommons('and')} ${last}` : last }),
        t('maxSize'),
      ].map((rule) => (
        <Box key={rule} flexDirection="row" marginTop="xs">
          <CardText>•</CardText>
          <CardText flex={1} marginLeft="s">
            {rule}
          </CardText>
        </Box>
      ))}
    </Card>
  );
}
