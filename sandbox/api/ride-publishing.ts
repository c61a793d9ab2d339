import { requireOwn } from '../access/who';
import { OK } from '../http/exchange';
import { type Fields, isFile, isList, toBoolean, toFields, toInteger, toNumber } from '../http/fields';
import { toPoint } from '../http/points';
import { INVALID, invalidFields, notFound, notPossible } from '../refusals';
import { estimatePrices, getVolume } from '../rules/estimates';
import { addPhotos, deletePhoto } from '../rules/photos';
import { toFees } from '../rules/prices';
import { editRide, publishRide, requireEditable } from '../rules/publishing';
import { removeRide, republishRide } from '../rules/rides';
import { detectPicture } from '../store/files';
import type { PhotoRecord } from '../store/records';
import { viewRide } from '../views/rides';
import { operation, type PersonCall, type RideCall } from './operation';
import { readObject, readRide, toList } from './ride-content';

const REPORT_REASONS = ['ride_object_unauthorized', 'privacy_data', 'ride_has_error', 'other'];

export const ridePublishingOperations = [
  operation('POST /rides/estimate', 'U', ({ body }) => answerEstimate(body), { evenBanned: true }),

  operation('POST /rides', 'U', (call) => {
    const { store, user, viewer, body } = call;
    const sent = toFields(body.ride);
    // Refuse prepaid rides: the app has no screen that publishes them.
    if (toBoolean(sent.is_automatic)) throw invalidFields({ is_automatic: INVALID });
    checkSavedAddresses(call, sent);
    const ride = publishRide(store, user, readRide(store, sent));
    const objects = toList(sent.ride_objects_attributes);
    const haveAllPhotos = [
      addPhotos(store, ride.photos, readFiles(sent.photos)),
      ...ride.objects.map(({ photos }, index) => addPhotos(store, photos, readFiles(objects[index]?.photos))),
    ];
    return { ...viewRide(viewer, ride), photo_attachment_error: haveAllPhotos.includes(false) };
  }),

  operation('PUT /rides/:rideId', 'O', (call) => {
    const { store, viewer, ride, body, send } = call;
    checkSavedAddresses(call, body);
    send(editRide(store, ride, readRide(store, body, ride)));
    return viewRide(viewer, ride);
  }),

  operation('POST /rides/:rideId/photos', 'O', (call) => uploadPhotos(call, call.ride.photos)),
  operation('POST /rides/:rideId/objects/:objectId/photos', 'O', (call) =>
    uploadPhotos(call, getObjectPhotos(call)),
  ),
  operation('DELETE /rides/:rideId/photos/:photoId', 'O', (call) => removePhoto(call, call.ride.photos)),
  operation('DELETE /rides/:rideId/objects/:objectId/photos/:photoId', 'O', (call) =>
    removePhoto(call, getObjectPhotos(call)),
  ),

  operation('DELETE /rides/:rideId', 'O', ({ store, ride, send }) => {
    send(removeRide(store, ride));
    return OK;
  }),

  operation('POST /rides/:rideId/publish', 'O', (call) => bringBack(call, 'expired')),
  operation('POST /rides/:rideId/end_standby', 'O', (call) => bringBack(call, 'standby')),

  operation('POST /rides/:rideId/report', 'U', ({ store, params, body }) => {
    store.rides.require(Number(params.rideId));
    const { reason } = toFields(body.ride_report);
    if (!REPORT_REASONS.some((known) => known === reason)) throw invalidFields({ reason: INVALID });
    return OK;
  }),
];

/** Suggests prices for a delivery, or returns only the fees if the body has an `amount`. */
function answerEstimate(body: Fields) {
  const amount = toInteger(body.amount);
  if (amount !== null) return { result: {}, fees: { standard: toFees(amount) } };
  const from = toPoint({ lat: body.from_lat, lng: body.from_lng });
  const to = toPoint({ lat: body.to_lat, lng: body.to_lng });
  if (!from || !to) throw invalidFields({ [from ? 'to_address' : 'from_address']: INVALID });
  const isMove = body.environment === 'relocation';
  const volume = (isMove && toNumber(body.volume)) || getVolume(toList(body.objects).map(readObject));
  const result = estimatePrices({ volume, isMove, from, to });
  return { result, volume, fees: { standard: toFees(result.standard) } };
}

function checkSavedAddresses({ store, user }: PersonCall, sent: Fields): void {
  for (const value of [sent.from_delivery_point_id, sent.to_delivery_point_id]) {
    const id = toInteger(value);
    if (id !== null) requireOwn(user, store.deliveryPoints.require(id));
  }
}

function bringBack({ store, ride, send }: RideCall, state: 'expired' | 'standby') {
  if (ride.state !== state) throw notPossible();
  send(republishRide(store, ride));
  return OK;
}

function getObjectPhotos({ ride, params }: RideCall): PhotoRecord[] {
  const object = ride.objects.find(({ id }) => id === Number(params.objectId));
  if (!object) throw notFound();
  return object.photos;
}

function uploadPhotos({ store, ride, body }: RideCall, photos: PhotoRecord[]) {
  requireEditable(ride);
  const files = readFiles(body.photo);
  if (files.length === 0 || !files.every(detectPicture)) throw invalidFields({ photo: INVALID });
  addPhotos(store, photos, files);
  return OK;
}

function removePhoto({ store, ride, params }: RideCall, photos: PhotoRecord[]) {
  requireEditable(ride);
  deletePhoto(store, photos, Number(params.photoId));
  return OK;
}

function readFiles(value: unknown): Buffer[] {
  return (isList(value) ? value : []).filter(isFile).map(({ data }) => data);
}
