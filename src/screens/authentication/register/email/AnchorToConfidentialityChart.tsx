import { Anchor } from '@/components/page/Anchor';
import { openUrl } from '@/components/page/openUrl';
import { ROOT_URL } from '@/core/settings';
import type { ReactNode } from 'react';

/** Words that lead to what becomes of people's data. */
export function AnchorToConfidentialityChart({ children }: { children?: ReactNode }) {
  return (
    <Anchor
      variant="bodySmall"
      color="highlighted"
      onPress={() => openUrl(`${ROOT_URL}/charte-de-confidentialite`)}
    >
      {children}
    </Anchor>
  );
}
