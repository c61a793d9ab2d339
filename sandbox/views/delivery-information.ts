import type { DeliveryAddress, RideRecord } from '../store/records';
import { viewDeliveryPoint } from './delivery-points';
import { addPrefix } from './prefix';
import type { Viewer } from './viewer';

/** Addresses and contacts for pickup and delivery. After the delivery, the carrier sees only the towns. */
export function viewDeliveryInformation(viewer: Viewer, ride: RideRecord) {
  const { delivery_information: information } = ride;
  if (!information) return null;
  const isOwner = ride.owner_id === viewer.user.id;
  const viewSide = isOwner || ride.state === 'in_progress' ? viewAddress : viewTown;
  return {
    ...(information.from && addPrefix('from', viewSide(viewer, information.from))),
    ...(information.to && addPrefix('to', viewSide(viewer, information.to))),
    ...(isOwner && information.insurance && addPrefix('insurance', information.insurance)),
  };
}

function viewAddress({ store }: Viewer, address: DeliveryAddress) {
  const point = store.deliveryPoints.get(address.delivery_point_id);
  return { ...address, delivery_point: point ? viewDeliveryPoint(point) : null };
}

function viewTown(_: Viewer, { postal_code, city }: DeliveryAddress) {
  return { postal_code, city };
}
