import { ActionButton } from '@/components/actions/ActionButton';
import type { ServerAction } from '@/components/actions/useServerAction';
import { useWatch } from 'react-hook-form';
import { getIsPayButtonDisabled, type PaymentStepValues } from './paymentStepData';

export function PayButton({ pay, children }: { pay: ServerAction; children: string }) {
  const values = useWatch() as PaymentStepValues;
  return (
    <ActionButton action={pay} variant="contained" disabled={getIsPayButtonDisabled(values)} marginTop="m">
      {children}
    </ActionButton>
  );
}
