import { Text } from '../primitives/Text';

export function ToastSubtitle({ children }: { children: string }) {
  return (
    <Text variant="bodySmall" fontFamily="medium" numberOfLines={8} marginTop="xs">
      {children}
    </Text>
  );
}
