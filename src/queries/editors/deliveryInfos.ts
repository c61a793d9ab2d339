import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import { log } from '@/core/log';
import { USE_RIDE_DELIVERY_INFOS_QUERY_KEY } from '../useRideDeliveryInfos';
import type { DataChangeKind } from './dataChangeKinds';
import { writeEntry } from './editCache';

interface DeliveryInfosChange {
  rideId: number;
  deliveryInfos: RideDeliveryInfos;
  kind: DataChangeKind;
}

export async function handleDeliveryInfosChange(change: DeliveryInfosChange): Promise<void> {
  log('handleDeliveryInfosChange', `Handling delivery infos change... Kind: ${change.kind}.`);
  await setRideDeliveryInfos(change);
}

async function setRideDeliveryInfos({ rideId, deliveryInfos }: DeliveryInfosChange): Promise<void> {
  await writeEntry([USE_RIDE_DELIVERY_INFOS_QUERY_KEY, { rideId }], deliveryInfos);
}
