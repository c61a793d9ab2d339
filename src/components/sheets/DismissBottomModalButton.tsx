import { Button, type ButtonProps } from '../buttons/Button';
import { useBottomModal } from './useBottomModal';

/** Closes the surrounding sheet, then runs `onPress`. */
export function DismissBottomModalButton({ onPress, ...props }: ButtonProps) {
  const { close } = useBottomModal();
  const press: ButtonProps['onPress'] = async (event) => {
    await close();
    await onPress?.(event);
  };
  return <Button {...props} onPress={press} />;
}
