import { render, screen } from '@testing-library/react-native';
import { Layer } from './layers';

/** React Native's own rule (`ViewShadowNode.cpp`), for the properties of a layer. */
const hasNativeView = ({ collapsable, pointerEvents, ...props }: Record<string, unknown>) =>
  collapsable === false || pointerEvents === 'none' || props['aria-hidden'] === true;

test('the native view of a layer stays when the layer is covered, so that its content is not taken out', () => {
  const { rerender } = render(<Layer testID="layer" isCovered={false} />);
  const find = () => screen.getByTestId('layer', { includeHiddenElements: true }).props;
  expect(hasNativeView(find())).toBe(true);
  rerender(<Layer testID="layer" isCovered />);
  expect(hasNativeView(find())).toBe(true);
});
