import type { DeliveryPointRecord } from '../store/records';

export function viewDeliveryPoint({ user_id, updated_at, ...point }: DeliveryPointRecord) {
  return point;
}
