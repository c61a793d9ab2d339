import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { CreditCard } from '@/api/records/payments';
import { log } from '@/core/log';
import { USE_INFINITE_DELIVERY_POINTS_QUERY_KEY } from '../paged/useInfiniteDeliveryPoints';
import { USE_CREDIT_CARDS_QUERY_KEY } from '../useCreditCards';
import { changeLatestList, editPages, without, type CacheChange, type PaginatedList } from './editCache';

type DeliveryPointsList = PaginatedList<'delivery_points', DeliveryPoint>;

interface CreditCardChange extends CacheChange<'remove'> {
  creditCardId: number;
}

interface DeliveryPointChange extends CacheChange<'remove'> {
  deliveryPointId: number;
}

export async function handleCreditCardChange(change: CreditCardChange): Promise<void> {
  const { creditCardId, kind } = change;
  log(
    'handleCreditCardChange',
    `Handling credit card change... Credit card id: ${creditCardId}. Kind: ${kind}.`,
  );
  await setCreditCardInCreditCards(change);
}

async function setCreditCardInCreditCards({ creditCardId, answer }: CreditCardChange): Promise<void> {
  const remove = (creditCards: CreditCard[]) => without(creditCards, creditCardId);
  await changeLatestList(USE_CREDIT_CARDS_QUERY_KEY, remove, answer);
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
  answer,
}: DeliveryPointChange): Promise<void> {
  const remove = (list: DeliveryPointsList) =>
    editPages(list, 'delivery_points', (deliveryPoints) => without(deliveryPoints, deliveryPointId));
  await changeLatestList(USE_INFINITE_DELIVERY_POINTS_QUERY_KEY, remove, answer);
}
