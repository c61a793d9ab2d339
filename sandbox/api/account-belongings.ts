import { requireOwn, requireSelf } from '../access/who';
import { OK } from '../http/exchange';
import { isFile, toDay, toFields, toText, toTextOrNull } from '../http/fields';
import { findRemovalObstacle, removeAccount } from '../rules/account-removal';
import { addDocument } from '../rules/documents';
import { viewDeliveryPoint } from '../views/delivery-points';
import { operation, type PersonCall } from './operation';
import { takePage } from './paging';

export const belongingsOperations = [
  operation('POST /auth/documents', 'U', uploadDocument),
  operation('POST /documents', 'U', uploadDocument),

  operation('GET /users/:userId/can_delete', 'U', ({ store, user, params }) => {
    requireSelf(user, params);
    const reason = findRemovalObstacle(store, user);
    return { available: reason === null, reason };
  }),

  operation('DELETE /users/:userId', 'U', ({ store, user, params, send }) => {
    requireSelf(user, params);
    send(removeAccount(store, user));
    return OK;
  }),

  operation('GET /delivery_points', 'U', ({ store, user, query }) => {
    const points = store.deliveryPoints
      .filter((point) => point.user_id === user.id)
      .sort((a, b) => b.updated_at.localeCompare(a.updated_at));
    return {
      delivery_points: takePage(points, query).map(viewDeliveryPoint),
      total_count: points.length,
    };
  }),

  operation('DELETE /delivery_points/:pointId', 'U', ({ store, user, params }) => {
    store.deliveryPoints.delete(requireOwn(user, store.deliveryPoints.require(Number(params.pointId))).id);
    return OK;
  }),
];

function uploadDocument({ store, user, body }: PersonCall) {
  const sent = toFields(body.document);
  const files = Object.keys(sent)
    .filter((name) => /^attachment\d+$/.test(name))
    .map((name) => sent[name])
    .filter(isFile);
  addDocument(store, user, {
    type: toText(sent.mangopay_type),
    documentType: toTextOrNull(sent.document_type),
    expiryDay: toDay(sent.expired_at),
    files: files.map(({ data }) => data),
  });
  return OK;
}
