import type { RideEnvironment } from '@/api/enumerations/rides';

/** What can be delivered. */
export const KINDS = ['all', 'relocation', 'vehicle'] as const;
export type Kind = (typeof KINDS)[number];

export const DEFAULT_KIND_VALUE: Kind = 'all';

const ENVIRONMENTS = {
  all: 'objects',
  relocation: 'relocation',
  vehicle: 'vehicule',
} as const satisfies Record<Kind, RideEnvironment>;

export function getRideEnvironmentFromKind(kind: Kind | undefined): (typeof ENVIRONMENTS)[Kind] {
  return ENVIRONMENTS[kind ?? DEFAULT_KIND_VALUE];
}
