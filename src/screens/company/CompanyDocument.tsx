import type { MangopayType } from '@/api/enumerations/documents';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import type { FieldName } from '@/forms/fields/fieldName';
import { useCurrentUser } from '@/session/useCurrentUser';
import type { ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';
import { ControlledDocumentPicker } from '../account/documents/ControlledDocumentPicker';
import { DocumentRules } from '../account/documents/DocumentRules';
import { DocumentValidationStatus } from '../account/documents/DocumentValidationStatus';
import {
  getCanFillValues,
  getIsDocumentSubmitted,
  getLatestDocument,
} from '../account/documents/userDocuments';
import { DOCUMENT_SIZES } from './legal/legalDocuments';

interface CompanyDocumentProps<Values extends FieldValues> extends Omit<BoxProps, 'children'> {
  type: MangopayType;
  title: string;
  /** What the document must contain. Hidden once a document is submitted. */
  hint: ReactNode;
  /** Shows `DocumentRules` too. Leave it out where the screen shows them once for all documents. */
  showRules?: boolean;
  /** Path of the form's list of files. */
  controllerName: FieldName<Values>;
  /** Fields above the file picker, which are sent with the files. */
  children?: ReactNode;
}

/** A document of the company: the state of the latest one, and a file picker while another one can be sent. */
export function CompanyDocument<Values extends FieldValues = never>({
  type,
  title,
  hint,
  showRules = false,
  controllerName,
  children,
  ...props
}: CompanyDocumentProps<Values>) {
  const { currentUser } = useCurrentUser();
  const latestDocument = getLatestDocument({ documents: currentUser?.documents, type });
  return (
    <Box gap="m" {...props}>
      <FieldsSectionTitle marginBottom={undefined}>{title}</FieldsSectionTitle>
      {!getIsDocumentSubmitted(latestDocument) && (
        <>
          <Text color="highlighted">{hint}</Text>
          {showRules && <DocumentRules />}
        </>
      )}
      {latestDocument && <DocumentValidationStatus document={latestDocument} />}
      {getCanFillValues(latestDocument) && (
        <>
          {children}
          <ControlledDocumentPicker<Values>
            controllerName={controllerName}
            pickDocumentButtonProps={DOCUMENT_SIZES}
          />
        </>
      )}
    </Box>
  );
}
