import type { MangopayType } from '@/api/enumerations/documents';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { useCurrentUser } from '@/session/useCurrentUser';
import type { ReactNode } from 'react';
import { DocumentValidationStatus } from '../account/documents/DocumentValidationStatus';
import {
  getCanFillValues,
  getIsDocumentSubmitted,
  getLatestDocument,
} from '../account/documents/userDocuments';

interface CompanyDocumentProps extends Omit<BoxProps, 'children'> {
  type: MangopayType;
  title: string;
  /** What the document must be like, until there is one. */
  hint: ReactNode;
  /** What to send it with, when one is needed. */
  children: ReactNode;
}

/** A document of the company: what has become of the latest one, and the way to send another. */
export function CompanyDocument({ type, title, hint, children, ...props }: CompanyDocumentProps) {
  const { currentUser } = useCurrentUser();
  const latestDocument = getLatestDocument({ documents: currentUser?.documents, type });
  return (
    <Box gap="m" {...props}>
      <FieldsSectionTitle marginBottom={undefined}>{title}</FieldsSectionTitle>
      {!getIsDocumentSubmitted(latestDocument) && hint}
      {latestDocument && <DocumentValidationStatus document={latestDocument} />}
      {getCanFillValues(latestDocument) && children}
    </Box>
  );
}
