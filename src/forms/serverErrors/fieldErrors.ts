/** A refusal that names fields, as the server sends it: nested fields are written with dots ("pickup_slot.date"). */
export interface FieldErrorsBody {
  errors: Readonly<Record<string, string | readonly string[]>>;
}

/** Whether a body names fields, be it none of them. */
export function doesApiDataContainsFieldsErrors(data: unknown): data is FieldErrorsBody {
  return typeof data === 'object' && data !== null && 'errors' in data && Boolean(data.errors);
}

export function joinMessages(messages: string | readonly string[]): string {
  return typeof messages === 'string' ? messages : messages.join(', ');
}
