import { Box } from '@/components/primitives/Box';
import {
  ControlledAddressComplementField,
  ControlledAddressField,
  ControlledCityField,
  ControlledPostalCodeField,
} from './namedTextFields';

interface ControlledAddressFieldsProps {
  /** Path of the record that holds "address", "complement", "postalCode" and "city", with its point. */
  path?: string;
  hasComplement?: boolean;
  disabled?: boolean;
}

/** An address typed by hand. */
export function ControlledAddressFields({
  path = '',
  hasComplement = true,
  disabled,
}: ControlledAddressFieldsProps) {
  return (
    <>
      <ControlledAddressField controllerName={`${path}address`} disabled={disabled} />
      {hasComplement && (
        <ControlledAddressComplementField controllerName={`${path}complement`} disabled={disabled} />
      )}
      <Box flexDirection="row" gap="m">
        <ControlledPostalCodeField flex={1} controllerName={`${path}postalCode`} disabled={disabled} />
        <ControlledCityField flex={1} controllerName={`${path}city`} disabled={disabled} />
      </Box>
    </>
  );
}
