import type { BoxProps } from '@/components/primitives/Box';
import { DeleteInputValuePressable } from '@/components/searchModal/DeleteInputValuePressable';
import { ControlledGeocoding } from '@/screens/places/ControlledGeocoding';
import { useController } from 'react-hook-form';
import type { MainQueriesFormValues } from '@/queries/ridesSearch/criteria/locations';

interface LocationFieldProps extends Omit<BoxProps, 'children'> {
  controllerName: 'fromLocation' | 'toLocation';
  label: string;
  placeholder: string;
}

/** One end of the trip; it can be emptied. */
export function LocationField({ controllerName, placeholder, ...props }: LocationFieldProps) {
  const { field } = useController<MainQueriesFormValues, typeof controllerName>({ name: controllerName });
  return (
    <ControlledGeocoding
      controllerName={controllerName}
      showCurrentLocation
      showRecentLocations
      textFieldProps={{
        textInputProps: { placeholder, selection: FIRST_LETTER },
        afterInput: field.value ? (
          <DeleteInputValuePressable onPress={() => field.onChange(null)} />
        ) : undefined,
      }}
      {...props}
    />
  );
}

/** A long name shows its beginning. */
const FIRST_LETTER = { start: 0, end: 0 };
