import { createContext, use } from 'react';

/**
 * A context without a value by default and the hook that reads it, which fails with the provider's name where there is
 * none: `export const [RowsContext, useRows] = createRequiredContext<Rows>('RowsContext')`.
 */
export function createRequiredContext<Value>(name: string) {
  const Context = createContext<Value | null>(null);

  function useRequiredContext(): Value {
    const value = use(Context);
    if (value === null) throw new Error(`Missing ${name}.Provider in the tree`);
    return value;
  }
  return [Context, useRequiredContext] as const;
}
