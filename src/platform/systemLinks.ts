import { operatingSystem } from './system';

/** A phone number as links and the system's composer take it: digits, and the plus of an international one. */
export function toDialledNumber(phoneNumber: string): string {
  return phoneNumber.trim().replace(/(?!^\+)\D/g, '');
}

/** Calls the number, or begins a text message to it. */
export function getPhoneLink(scheme: 'tel' | 'sms', phoneNumber: string): string {
  return `${scheme}:${toDialledNumber(phoneNumber)}`;
}

/** The way between two addresses, in the system's map application. */
export function getDirectionsLink({ from, to }: { from: string; to: string }): string {
  const [start, destination] = [encodeURIComponent(from), encodeURIComponent(to)];
  return operatingSystem === 'ios'
    ? `maps://?saddr=${start}&daddr=${destination}`
    : `https://www.google.com/maps/dir/?api=1&origin=${start}&destination=${destination}`;
}
