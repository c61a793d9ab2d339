import { operatingSystem } from './system';

/** Removes everything but the digits and a leading plus. */
export function toDialledNumber(phoneNumber: string): string {
  return phoneNumber.trim().replace(/(?!^\+)\D/g, '');
}

/** A link that opens the phone app ("tel") or a new text message ("sms"). */
export function getPhoneLink(scheme: 'tel' | 'sms', phoneNumber: string): string {
  return `${scheme}:${toDialledNumber(phoneNumber)}`;
}

/** A link to the directions between two addresses, in the system's map app. */
export function getDirectionsLink({ from, to }: { from: string; to: string }): string {
  const [start, destination] = [encodeURIComponent(from), encodeURIComponent(to)];
  return operatingSystem === 'ios'
    ? `maps://?saddr=${start}&daddr=${destination}`
    : `https://www.google.com/maps/dir/?api=1&origin=${start}&destination=${destination}`;
}
