import { Box } from '@/components/primitives/Box';
import type { FieldValues } from 'react-hook-form';
import type { PartOfForm, PathToPart } from './fieldName';
import {
  ControlledAddressComplementField,
  ControlledAddressField,
  ControlledCityField,
  ControlledPostalCodeField,
} from './namedTextFields';

interface TypedAddress {
  address?: string | null;
  complement?: string | null;
  postalCode?: string | null;
  city?: string | null;
}

interface ControlledAddressFieldsProps<Values extends FieldValues> {
  path: PathToPart<Values, TypedAddress>;
  hasComplement?: boolean;
  disabled?: boolean;
}

/** The fields of a typed address. */
export function ControlledAddressFields<Values extends FieldValues = never>({
  path,
  hasComplement = true,
  disabled,
}: ControlledAddressFieldsProps<Values>) {
  return (
    <>
      <ControlledAddressField<PartOfForm<TypedAddress>>
        controllerName={`${path}address`}
        disabled={disabled}
      />
      {hasComplement && (
        <ControlledAddressComplementField<PartOfForm<TypedAddress>>
          controllerName={`${path}complement`}
          disabled={disabled}
        />
      )}
      <Box flexDirection="row" gap="m">
        <ControlledPostalCodeField<PartOfForm<TypedAddress>>
          flex={1}
          controllerName={`${path}postalCode`}
          disabled={disabled}
        />
        <ControlledCityField<PartOfForm<TypedAddress>>
          flex={1}
          controllerName={`${path}city`}
          disabled={disabled}
        />
      </Box>
    </>
  );
}
