/** A file of a multipart form. Phones describe it by a record, browsers have a `File`. */
export type UploadFilePart = { uri: string; name: string; type: string } | File;

export function jsonToFormData(value: unknown, key: string): FormData {
  const form = new FormData();
  appendFormValue(form, value, key);
  return form;
}

function appendFormValue(form: FormData, value: unknown, key: string): void {
  if (Array.isArray(value)) {
    value.forEach((element) => appendFormValue(form, element, `${key}[]`));
  } else if (value instanceof Date) {
    form.append(key, value.toISOString());
  } else if (typeof value !== 'object' || value === null) {
    form.append(key, String(value ?? ''));
  } else if (isFilePart(value)) {
    // The cast is safe: on phones, `FormData` accepts the record that describes a file.
    form.append(key, value as File);
  } else {
    for (const [name, member] of Object.entries(value)) {
      appendFormValue(form, member, key ? `${key}[${name}]` : name);
    }
  }
}

function isFilePart(value: object): value is UploadFilePart {
  if (typeof File !== 'undefined' && value instanceof File) return true;
  const { uri, name, type } = value as Partial<Record<'uri' | 'name' | 'type', unknown>>;
  return Boolean(uri && name && type);
}
