import { Divider } from '@/components/page/Divider';
import type { BoxProps } from '@/components/primitives/Box';

const WIDTH = 64;

/** A short rule between two groups of fields. */
export function SectionDivider(props: BoxProps) {
  return <Divider alignSelf="center" width={WIDTH} marginVertical="m" {...props} />;
}
