import { whenIdle } from '@/platform/idle';
import { useEffect, useState } from 'react';

/** False until the app has drawn what its user waits for. */
export function useIsIdle(): boolean {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => setIsIdle(true)), []);
  return isIdle;
}
