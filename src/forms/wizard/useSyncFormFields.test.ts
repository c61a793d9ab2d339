import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { useSyncFormFields } from './useSyncFormFields';

test('a field without an input takes its value from outside, also after the form is reset', async () => {
  const { result, rerender } = renderHook(
    (fields: [['role', string]]) => {
      const form = useForm({ defaultValues: { name: '', role: '' } });
      useSyncFormFields(fields, form.setValue);
      return form;
    },
    { initialProps: [['role', 'sender']] },
  );
  rerender([['role', 'carrier']]);
  expect(result.current.getValues('role')).toBe('carrier');
  await act(async () => result.current.reset({ name: 'Camille' }));
  expect(result.current.getValues()).toEqual({ name: 'Camille', role: 'carrier' });
});
