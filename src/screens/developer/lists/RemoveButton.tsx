import { Button } from '@/components/buttons/Button';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useToast } from '@/components/toast/useToast';
import { useState } from 'react';

const SERVER_TIME = 600;

interface RemoveButtonProps {
  title: string;
  onRemove: () => void;
}

/** The card goes at once, before the server has answered; its sheet stays until then. */
export function RemoveButton({ title, onRemove }: RemoveButtonProps) {
  const { dismiss } = useBottomModal();
  const { showToast } = useToast();
  const [isLoading, setIsLoading] = useState(false);

  const remove = () => {
    setIsLoading(true);
    onRemove();
    setTimeout(() => dismiss(() => showToast({ type: 'success', title: `${title} is gone` })), SERVER_TIME);
  };

  return (
    <Button variant="outlined" color="error" loading={isLoading} busy={isLoading} onPress={remove}>
      Remove
    </Button>
  );
}
