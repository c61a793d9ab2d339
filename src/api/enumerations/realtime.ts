export const WEBSOCKET_CHANNELS = ['WebNotificationsChannel'] as const;

export const WEBSOCKET_EVENTS = [
  'new-message',
  'read-message',
  'offer-state-changed',
  'offer-proposal-state-changed',
  'new-offer-proposal',
  'ride-state-changed',
  'payout-succeed',
  'payout-failed',
  'user-banned',
  'new-conversation',
] as const;
export type WebsocketEvent = (typeof WEBSOCKET_EVENTS)[number];
