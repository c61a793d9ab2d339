import { Button, type ButtonProps } from '@/components/buttons/Button';

/** Shows what becomes of a fault that nobody catches. */
export function ForceCrashButton(props: Omit<ButtonProps, 'children' | 'onPress'>) {
  const crash = () => {
    const absent = undefined as unknown as { member: string };
    return absent.member;
  };
  return (
    <Button variant="contained" color="primary" {...props} onPress={crash}>
      Force crash
    </Button>
  );
}
