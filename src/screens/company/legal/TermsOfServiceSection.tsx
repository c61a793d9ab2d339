import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Link } from '@/components/page/Link';
import { WebBrowser } from '@/components/page/WebBrowser';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { SERVER_URL } from '@/core/settings';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import TrashIcon from '@assets/icons/trash.svg';
import { useFormContext, useWatch } from 'react-hook-form';
import { ControlledDocumentPicker } from '../../account/documents/ControlledDocumentPicker';
import { DOCUMENT_SIZES, type LegalDocuments } from './legalDocuments';

const KEY_PREFIX = 'legalDocuments.sections.termsOfService';
const DELETION = 'termsOfService.shouldDeleteExistingTermsOfService';

/** The company's own terms of service. `path` is that of the PDF on the server, if there is one. */
export function TermsOfServiceSection({ path }: { path: string | null | undefined }) {
  const { t } = useTranslation('profile', { keyPrefix: KEY_PREFIX });
  const { setValue } = useFormContext<LegalDocuments>();
  const isDeleted = useWatch<LegalDocuments, typeof DELETION>({ name: DELETION });
  return (
    <Box gap="m">
      <FieldsSectionTitle marginBottom={undefined}>
        <RichText
          t={t}
          i18nKey="title"
          components={{ DeEmphasized: <Text variant="heading3" fontFamily="medium" color="default" /> }}
        />
      </FieldsSectionTitle>
      <Text color="highlighted">{t('hint')}</Text>
      {path && !isDeleted ? (
        <ExistingTermsOfServiceLink path={path} onDelete={() => setValue(DELETION, true)} />
      ) : (
        <ControlledDocumentPicker<LegalDocuments>
          controllerName="termsOfService.documents"
          pickDocumentButtonProps={{ ...DOCUMENT_SIZES, allowImages: false }}
        />
      )}
    </Box>
  );
}

const ICON_SIZE = 18;

function ExistingTermsOfServiceLink({ path, onDelete }: { path: string; onDelete: () => void }) {
  const { t } = useTranslation('profile', { keyPrefix: KEY_PREFIX });
  // A value that does not start with a slash could turn the URL into that of another server: do not open it.
  const isPath = path.startsWith('/');
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <PressableHighlight
        role="link"
        hitSlop={12}
        disabled={!isPath}
        onPress={() => WebBrowser.openBrowser(`${SERVER_URL}${path}`)}
      >
        <Link displayArrow={false}>{t('existingTermsOfServiceLink')}</Link>
      </PressableHighlight>
      <PressableHighlight
        aria-label={ACCESSIBILITY_NAMES.removeDocument}
        hitSlop={13}
        marginLeft="l"
        onPress={onDelete}
      >
        <SvgIcon icon={TrashIcon} width={ICON_SIZE} height={ICON_SIZE} color="error" />
      </PressableHighlight>
    </Box>
  );
}
