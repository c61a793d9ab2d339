import { screen } from '@testing-library/react-native';
import type { ReactTestRendererJSON, ReactTestRendererNode } from 'react-test-renderer';

/** Lists what the screen readers of phones cannot name, reach or scroll to, by the rules of React Native's native views. */
export function findSilentElements(): string[] {
  const faults: string[] = [];

  const visit = (node: ReactTestRendererNode, container?: ReactTestRendererJSON) => {
    if (typeof node === 'string' || node.props['aria-hidden']) return;
    const { type, props, children } = node;
    const isElement = type === 'TextInput' || (type !== 'Text' && props.accessible === true);
    const name = getName(node);
    const description = `${props.role ?? type} "${name}"`;

    if (isElement && !name)
      faults.push(`${description} in "${container && getName(container)}" has no name.`);
    // A loading indicator says nothing more than its busy button.
    if (isElement && container && type !== 'ActivityIndicator')
      faults.push(`iPhones do not reach ${description}, which is inside "${getName(container)}".`);
    if (!isElement && !container && props.role === 'img' && name)
      faults.push(`iPhones skip ${description}, which is not accessible.`);
    if (type === 'RCTScrollView' && props.role) faults.push(`Android does not scroll ${description}.`);

    for (const child of children ?? []) visit(child, container ?? (isElement ? node : undefined));
  };

  for (const node of [screen.toJSON()].flat()) if (node) visit(node);
  return faults;
}

function getName(node: ReactTestRendererNode): string {
  if (typeof node === 'string') return node;
  const { props, children } = node;
  if (props['aria-hidden']) return '';
  return props['aria-label'] || props.accessibilityLabel || (children ?? []).map(getName).join(' ').trim();
}
