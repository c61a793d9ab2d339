import type { ColorRole } from '../../theme/colors';

export const Status = {
  Online: 'online',
  InProgress: 'inProgress',
  Pending: 'pending',
  Error: 'error',
  Done: 'done',
} as const;
export type Status = (typeof Status)[keyof typeof Status];

/** What a label can say about a ride, by the family that gives it its colour. */
export const STATUS_TO_RIDE_I18N_KEY = {
  online: ['published'],
  inProgress: ['waiting_for_pick_up', 'to_pick_up', 'picked_up', 'to_deliver'],
  pending: [
    'api_pending',
    'standby',
    'created',
    'creating',
    'creating_prepaid',
    'messaging',
    'waiting_for_payment',
  ],
  error: ['moderated', 'pending_cancelled'],
  done: ['completed', 'expired', 'cancelled', 'rejected', 'removed'],
} as const satisfies Record<Status, string[]>;

export type RideStateKey = (typeof STATUS_TO_RIDE_I18N_KEY)[Status][number];

export const STATUS_INDICATOR_COLORS = {
  online: { bubbleColor: 'statusOnline' },
  inProgress: { bubbleColor: 'statusInProgress' },
  pending: { bubbleColor: 'statusPending' },
  error: { bubbleColor: 'statusError' },
  done: { bubbleColor: 'statusDone' },
} as const satisfies Record<Status, { bubbleColor: ColorRole }>;

export function getStatus(key: RideStateKey): Status | undefined {
  return Object.values(Status).find((status) =>
    (STATUS_TO_RIDE_I18N_KEY[status] as readonly string[]).includes(key),
  );
}
