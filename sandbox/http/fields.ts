import { toFrenchDay } from '../clock';
import type { UploadedFile } from './multipart';

/** An unchecked request body: JSON values, or the texts and files of a form. */
export type Fields = Record<string, unknown>;

export function toText(value: unknown): string {
  return typeof value === 'string' ? value.trim() : typeof value === 'number' ? String(value) : '';
}

export function toTextOrNull(value: unknown): string | null {
  return toText(value) || null;
}

export function toBoolean(value: unknown): boolean {
  return value === true || value === 'true';
}

export function toNumber(value: unknown): number | null {
  const text = toText(value);
  return text !== '' && Number.isFinite(Number(text)) ? Number(text) : null;
}

export function toInteger(value: unknown): number | null {
  const number = toNumber(value);
  return Number.isSafeInteger(number) ? number : null;
}

/** The day of a date, or the French day of a date-time, as "yyyy-MM-dd"; null for an invalid date. */
export function toDay(value: unknown): string | null {
  const text = toText(value);
  const moment = /T.*(Z|[+-]\d\d:\d\d)$/.test(text) ? new Date(text) : null;
  if (moment) return Number.isNaN(moment.getTime()) ? null : toFrenchDay(moment);
  const day = text.slice(0, 10);
  const start = new Date(`${day}T00:00:00Z`);
  return !Number.isNaN(start.getTime()) && start.toISOString().startsWith(day) && day.length === 10
    ? day
    : null;
}

/** Turns a date-time in any format that `Date` parses into ISO 8601. */
export function toMoment(value: unknown): string | null {
  const moment = new Date(toText(value));
  return Number.isNaN(moment.getTime()) ? null : moment.toISOString();
}

export function toFields(value: unknown): Fields {
  return isRecord(value) && !isFile(value) ? value : {};
}

export function isList(value: unknown): value is unknown[] {
  return Array.isArray(value);
}

export function isFile(value: unknown): value is UploadedFile {
  return isRecord(value) && Buffer.isBuffer(value.data);
}

function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

type Readers = Record<string, (value: unknown) => unknown>;

/** Converts the members that were sent, each with its reader, and omits those that were not sent. */
export function readSent<Given extends Readers>(
  fields: Fields,
  readers: Given,
): { [Name in keyof Given]?: ReturnType<Given[Name]> } {
  const result: Fields = {};
  for (const [name, read] of Object.entries(readers)) {
    if (fields[name] !== undefined) result[name] = read(fields[name]);
  }
  return result as { [Name in keyof Given]?: ReturnType<Given[Name]> };
}
