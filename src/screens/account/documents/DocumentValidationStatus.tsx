import type { UserDocument } from '@/api/records/company';
import type { CurrentUserProfileRoutes, NavigationWithin } from '@/app/routes';
import { Card, type CardProps, CardText } from '@/components/cards/Card';
import { Anchor } from '@/components/page/Anchor';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { getDeniedReason } from './userDocuments';

const KEY_PREFIX = 'legalDocuments.documentValidationStatus';

const LOOKS = {
  new: { color: 'secondary', text: 'validating' },
  created: { color: 'secondary', text: 'validating' },
  asked: { color: 'secondary', text: 'validating' },
  succeeded: { color: 'success', text: 'validated' },
  failed: { color: 'error', text: 'failed' },
  invalidated: { color: 'error', text: 'invalidated' },
  expired: { color: 'error', text: 'expired' },
} as const;

interface DocumentValidationStatusProps extends Omit<CardProps, 'children' | 'color'> {
  document: UserDocument;
}

/** Whether a submitted document is waiting, accepted or refused, and why it was refused. */
export function DocumentValidationStatus({ document, ...props }: DocumentValidationStatusProps) {
  const { t } = useTranslation('profile', { keyPrefix: KEY_PREFIX });
  // A newer server may send a state that this version does not know: show nothing.
  const look = (LOOKS as Partial<typeof LOOKS>)[document.state];
  if (!look) return null;

  return (
    <Card color={look.color} {...props}>
      <CardText>{t(look.text)}</CardText>
      {document.state === 'failed' && (
        <DeniedReason
          deniedReason={getDeniedReason(document)}
          deniedReasonContent={document.deny_reason_content}
        />
      )}
    </Card>
  );
}

interface DeniedReasonProps {
  deniedReason: string | undefined;
  /** Free text of the person who refused the document. */
  deniedReasonContent: string | null;
}

function DeniedReason({ deniedReason, deniedReasonContent }: DeniedReasonProps) {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.deniedReasons` });
  const { t: tCommons } = useTranslation();
  if (deniedReason === 'specific_case') return null;
  if (deniedReason === 'other' && deniedReasonContent) return <CardText>{deniedReasonContent}</CardText>;
  if (deniedReason === 'do_not_match_user_data') {
    return (
      <CardText>
        <RichText t={t} i18nKey={deniedReason} components={{ PersonalInfosLink: <PersonalInfosLink /> }} />
      </CardText>
    );
  }
  return <CardText>{t.optional(`${deniedReason}`) ?? tCommons('pleaseContactSupport')}</CardText>;
}

function PersonalInfosLink({ children }: { children?: ReactNode }) {
  const navigation = useNavigation<NavigationWithin<CurrentUserProfileRoutes>>();
  return (
    <Anchor color="error" onPress={() => navigation.navigate('PersonalInformations')}>
      {children}
    </Anchor>
  );
}
