import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { CreditCard } from '@/api/records/payments';
import { log } from '@/core/log';
import { USE_INFINITE_DELIVERY_POINTS_QUERY_KEY } from '../paged/useInfiniteDeliveryPoints';
import { USE_CREDIT_CARDS_QUERY_KEY } from '../useCreditCards';
import {
  changeLatestList,
  editPages,
  refuseKind,
  without,
  type DataChangeKind,
  type PaginatedList,
} from './editCache';

type DeliveryPointsList = PaginatedList<'delivery_points', DeliveryPoint>;

interface CreditCardChange {
  creditCardId: number;
  kind: DataChangeKind;
}

interface DeliveryPointChange {
  deliveryPointId: number;
  kind: DataChangeKind;
}

export async function handleCreditCardChange(change: CreditCardChange): Promise<void> {
  const { creditCardId, kind } = change;
  log(
    'handleCreditCardChange',
    `Handling credit card change... Credit card id: ${creditCardId}. Kind: ${kind}.`,
  );
  await setCreditCardInCreditCards(change);
}

async function setCreditCardInCreditCards({ creditCardId, kind }: CreditCardChange): Promise<void> {
  await changeLatestList<CreditCard[]>(USE_CREDIT_CARDS_QUERY_KEY, (creditCards) =>
    kind === 'remove'
      ? removeCreditCardInCreditCards(creditCards, creditCardId)
      : refuseKind('setCreditCardInCreditCards'),
  );
}

export async function handleDeliveryPointChange(change: DeliveryPointChange): Promise<void> {
  const { deliveryPointId, kind } = change;
  log(
    'handleDeliveryPointChange',
    `Handling delivery point change... Delivery point id: ${deliveryPointId}. Kind: ${kind}.`,
  );
  await setDeliveryPointInDeliveryPoints(change);
}

async function setDeliveryPointInDeliveryPoints({
  deliveryPointId,
  kind,
}: DeliveryPointChange): Promise<void> {
  await changeLatestList<DeliveryPointsList>(USE_INFINITE_DELIVERY_POINTS_QUERY_KEY, (list) =>
    kind === 'remove'
      ? removeDeliveryPointInDeliveryPoints(list, deliveryPointId)
      : refuseKind('setDeliveryPointInDeliveryPoints'),
  );
}

const removeCreditCardInCreditCards = (creditCards: CreditCard[], creditCardId: number) =>
  without(creditCards, creditCardId);

const removeDeliveryPointInDeliveryPoints = (list: DeliveryPointsList, deliveryPointId: number) =>
  editPages(list, 'delivery_points', (deliveryPoints) => without(deliveryPoints, deliveryPointId));
