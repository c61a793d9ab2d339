import { useEffect } from 'react';
import { installFormErrors } from './formErrors';

/** Brings the schema library and its French messages once the first screen stands: loading it takes a while. */
export function useFormI18nErrors() {
  useEffect(() => {
    // A form that needs the messages asks for them again and tells the user when they cannot be loaded.
    installFormErrors().catch(() => undefined);
  }, []);
}
