import { Button, type ButtonProps } from '../buttons/Button';
import { useBottomModal } from './useBottomModal';

/** Closes its sheet; what the button does comes once the sheet has closed. */
export function DismissBottomModalButton({ onPress, ...props }: ButtonProps) {
  const { dismiss } = useBottomModal();
  return <Button {...props} onPress={(event) => dismiss(() => onPress?.(event))} />;
}
