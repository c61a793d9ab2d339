import { createContext, use } from 'react';

/**
 * Creates a context without a default value, and a hook that reads it and throws if there is no provider:
 * `export const [RowsContext, useRows] = createRequiredContext<Rows>('RowsContext')`.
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
