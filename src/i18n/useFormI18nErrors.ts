import { useEffect } from 'react';
import { installFormErrors } from './formErrors';

/** Brings the schema library and its French messages once the first screen stands: loading it takes a while. */
export function useFormI18nErrors() {
  useEffect(() => {
    void installFormErrors();
  }, []);
}
