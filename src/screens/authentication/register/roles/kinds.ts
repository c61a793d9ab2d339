export enum SenderOrRiderKinds {
  Sender = 'sender',
  Rider = 'rider',
}
export const SENDER_OR_RIDER_KINDS_VALUES = Object.values(SenderOrRiderKinds);

export enum CustomerOrProKinds {
  Customer = 'customer',
  Pro = 'pro',
}
export const CUSTOMER_OR_PRO_KINDS_VALUES = Object.values(CustomerOrProKinds);
