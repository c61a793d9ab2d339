import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { ControlledCheckboxAndContent } from '@/forms/fields/ControlledCheckboxAndContent';
import { ControlledPhoneField } from '@/forms/fields/ControlledPhoneField';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { ControlledComplementaryInfosField } from '@/forms/fields/namedTextFields';
import { useTranslation } from '@/i18n/useTranslation';
import { useWatch } from 'react-hook-form';
import { ControlledComplexLocation } from '../../places/ControlledComplexLocation';
import { BookRideStepContainer } from '../BookRideStepContainer';
import { type BookRouteStepValues, type RouteKind, RouteKinds } from './bookRouteStepData';
import { TimeFields } from './TimeFields';
import { useKeepTypedRoute } from './useTypedRoute';

/** Asks for the addresses, contacts and days of the pick-up and of the delivery. */
export function RouteStep() {
  useKeepTypedRoute();
  return (
    <BookRideStepContainer>
      <PlaceTimeFields kind={RouteKinds.Start} />
      <PlaceTimeFields kind={RouteKinds.Destination} marginTop="xl" />
    </BookRideStepContainer>
  );
}

interface SideProps {
  kind: RouteKind;
}

/** The fields for the pick-up, or those for the delivery. */
function PlaceTimeFields({ kind, ...props }: SideProps & Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.route.kinds' });
  return (
    <Box gap="m" {...props}>
      <FieldsSectionTitle marginBottom="none">{t(kind)}</FieldsSectionTitle>
      <PlaceFields kind={kind} />
      <SaveAddressField kind={kind} />
      <TimeFields kind={kind} />
    </Box>
  );
}

function PlaceFields({ kind }: SideProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.route.fields.place' });
  const contact = {
    nameControllerName: `${kind}.name`,
    phoneNumberControllerName: `${kind}.phoneNumber`,
    complementaryInfosControllerName: `${kind}.complementaryInfos`,
  } as const;
  const nameLabel = t(`${kind}.firstAndLastName.label`);
  return (
    <>
      <ControlledComplexLocation<BookRouteStepValues>
        useCustomLocationControllerName={`${kind}.useCustomLocation`}
        geocodedLocationControllerName={`${kind}.geocodedLocation`}
        formattedLocationControllerName={`${kind}.formattedLocation`}
        label={t(`${kind}.address.label`)}
        requirePreciseAddress
        showDeliveryPoints
        {...contact}
      />
      <ControlledTextField<BookRouteStepValues>
        controllerName={contact.nameControllerName}
        label={nameLabel}
        textFieldProps={{
          textInputProps: {
            placeholder: t(`${kind}.firstAndLastName.placeholder`),
            autoCorrect: false,
            autoComplete: 'name',
            textContentType: 'name',
          },
        }}
      />
      <ControlledPhoneField<BookRouteStepValues> controllerName={contact.phoneNumberControllerName} />
      <ControlledComplementaryInfosField<BookRouteStepValues>
        controllerName={contact.complementaryInfosControllerName}
        placeholder={t(`${kind}.complementaryInfos.placeholder`)}
      />
    </>
  );
}

/** Offers to save an address from the search. Typed addresses cannot be saved, and saved ones show no checkbox. */
function SaveAddressField({ kind }: SideProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'book.steps.route.fields.saveAddress' });
  const side = useWatch<BookRouteStepValues, RouteKind>({ name: kind });
  const { useCustomLocation, formattedLocation, geocodedLocation } = side;
  if (formattedLocation?.deliveryPointId || !geocodedLocation?.geometry?.coordinates) return null;
  return (
    <ControlledCheckboxAndContent<BookRouteStepValues>
      controllerName={`${kind}.saveAddress`}
      disabled={useCustomLocation}
    >
      {useCustomLocation ? t('disabledLabel') : t('label')}
    </ControlledCheckboxAndContent>
  );
}
