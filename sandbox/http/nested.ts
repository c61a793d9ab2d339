import type { Part, UploadedFile } from './multipart';

type NestedValue = string | UploadedFile | NestedValue[] | NestedFields;
interface NestedFields {
  [name: string]: NestedValue;
}

/**
 * Turns names such as `ride[ride_objects_attributes][][qty]` into records and lists. Nothing in the names says
 * where one list element ends: a member that the last element already has begins the next one, unless that
 * member is itself a list.
 */
export function nestParts(parts: Part[]): NestedFields {
  const fields = createFields();
  for (const { name, value } of parts) place(fields, splitName(name), value);
  return fields;
}

function splitName(name: string): string[] {
  const bracket = name.indexOf('[');
  if (bracket <= 0) return [name];
  return [
    name.slice(0, bracket),
    ...[...name.slice(bracket).matchAll(/\[([^\]]*)\]/g)].map((match) => match[1] ?? ''),
  ];
}

function place(fields: NestedFields, [key = '', ...rest]: string[], value: Part['value']): void {
  const [next, ...inner] = rest;
  if (next === undefined) {
    fields[key] = value;
  } else if (next !== '') {
    const record = fields[key];
    place(isFields(record) ? record : (fields[key] = createFields()), rest, value);
  } else {
    const existing = fields[key];
    const list = Array.isArray(existing) ? existing : (fields[key] = []);
    if (inner.length === 0) {
      list.push(value);
      return;
    }
    let element = list.at(-1);
    if (!isFields(element) || isTaken(element, inner)) {
      element = createFields();
      list.push(element);
    }
    place(element, inner, value);
  }
}

function isTaken(fields: NestedFields, [key = '', ...rest]: string[]): boolean {
  if (!(key in fields) || rest[0] === '') return false;
  const value = fields[key];
  return rest.length === 0 || !isFields(value) || isTaken(value, rest);
}

function isFields(value: NestedValue | undefined): value is NestedFields {
  return typeof value === 'object' && !Array.isArray(value) && !Buffer.isBuffer(value.data);
}

/** A record without prototype, so that a request cannot change other objects by names such as "__proto__". */
function createFields(): NestedFields {
  return Object.create(null) as NestedFields;
}
