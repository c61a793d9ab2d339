import { Fragment, type ReactElement, useCallback, useState } from 'react';

/** Holds the open sheets of a list's rows. */
export function useRowSheets() {
  const [sheets, setSheets] = useState<Record<string, ReactElement>>({});

  // Rows call it in an effect.
  const showSheet = useCallback((id: string, sheet: ReactElement | null) => {
    setSheets((current) => {
      if (!sheet && !(id in current)) return current;
      const next = { ...current };
      delete next[id];
      if (sheet) next[id] = sheet;
      return next;
    });
  }, []);

  return {
    showSheet,
    sheets: Object.entries(sheets).map(([id, sheet]) => <Fragment key={id}>{sheet}</Fragment>),
  };
}
