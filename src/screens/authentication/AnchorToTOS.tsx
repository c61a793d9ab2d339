import { Anchor } from '@/components/page/Anchor';
import { openUrl } from '@/components/page/openUrl';
import { ROOT_URL } from '@/core/settings';
import type { ReactNode } from 'react';

/** A link to the terms of service within a text. */
export function AnchorToTOS({ children }: { children?: ReactNode }) {
  return (
    <Anchor color="highlighted" onPress={() => openUrl(`${ROOT_URL}/cgu`)}>
      {children}
    </Anchor>
  );
}
