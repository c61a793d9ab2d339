import { Text } from '../primitives/Text';

export function ToastTitle({ children }: { children: string }) {
  return (
    <Text fontFamily="medium" color="highlighted" numberOfLines={4}>
      {children}
    </Text>
  );
}
