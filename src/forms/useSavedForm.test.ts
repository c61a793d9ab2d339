import { act, renderHook } from '@testing-library/react-native';
import { useController, useFieldArray } from 'react-hook-form';
import { useSavedForm } from './useSavedForm';

const photo = { uri: 'file:///new.jpeg', file: new File(['…'], 'new.jpeg') };

test('when another device saves the record, only untouched fields change, and added photos stay', async () => {
  const { result, rerender } = renderHook(
    ({ name, city }: { name: string; city: string }) => {
      const form = useSavedForm({ values: { name, city, photos: [] as (typeof photo)[] } });
      const { control } = form;
      const photos = useFieldArray({ control, name: 'photos' });
      const fields = [useController({ control, name: 'name' }), useController({ control, name: 'city' })];
      return { form, photos, type: (text: string) => void fields[0]!.field.onChange(text) };
    },
    { initialProps: { name: 'Léa', city: 'Lyon' } },
  );
  await act(async () => result.current.type('Léo'));
  await act(async () => result.current.photos.append(photo));
  rerender({ name: 'Lola', city: 'Lille' });
  expect(result.current.form.getValues()).toEqual({ name: 'Léo', city: 'Lille', photos: [photo] });
  expect(result.current.form.getValues('photos')[0]!.file).toBe(photo.file);
});
