import { Button, type ButtonProps } from '../buttons/Button';
import { useBottomModal } from './useBottomModal';

/** Closes its sheet; what the button does comes once the sheet has closed. */
export function DismissBottomModalButton({ onPress, ...props }: ButtonProps) {
  const { close } = useBottomModal();
  const press: ButtonProps['onPress'] = async (event) => {
    await close();
    await onPress?.(event);
  };
  return <Button {...props} onPress={press} />;
}
