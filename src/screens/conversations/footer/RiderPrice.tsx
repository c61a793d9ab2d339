import { apiClient } from '@/api/apiClient';
import type { ConvertedPriceSide } from '@/api/enumerations/payments';
import { transformPriceToFormattedPrice } from '@/api/money';
import type { ConvertedPrice } from '@/api/records/payments';
import { unwrap } from '@/api/unwrap';
import { Text, type TextProps } from '@/components/primitives/Text';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { waitingTime } from '@/platform/waiting-time';
import { createRead } from '@/queries/createRead';
import type { OfferPrice } from '@/screens/offers/offerPrice';
import { useEffect, useRef, useState } from 'react';

interface RiderPriceProps extends Omit<TextProps, 'children'> {
  /** What the owner pays, in cents. */
  price: OfferPrice;
}

/** Shows the carrier's share of a price while the owner types the price. */
export function RiderPrice({ price, ...props }: RiderPriceProps) {
  const { t } = useTranslation('conversations', {
    keyPrefix: 'conversation.content.footer.actions.bookRider.modalContents',
  });
  const { data } = useConvertedPrice({ from: 'ride_owner_price', price: useSettledPrice(price) || null });
  // Keep showing the last share until the next one has loaded.
  const [share, setShare] = useState<number>();
  if (data?.rider_price !== undefined && data.rider_price !== share) setShare(data.rider_price);

  return (
    <Text textAlign="center" color="highlighted" role="status" {...props}>
      {t('riderPrice', { price: price && share ? transformPriceToFormattedPrice(share) : ' - ' })}
    </Text>
  );
}

const QUIET_TIME = 200;
const LONGEST_WAIT = 1000;

/** Debounces a price that is being typed, for `LONGEST_WAIT` at most. */
function useSettledPrice(price: OfferPrice): OfferPrice {
  const [settledPrice, setSettledPrice] = useState(price);
  const changedAt = useRef<number>(null);

  useEffect(() => {
    if (price === settledPrice) {
      changedAt.current = null;
      return undefined;
    }
    const changeTime = changedAt.current ?? Date.now();
    changedAt.current = changeTime;
    const restOfWait = changeTime + waitingTime(LONGEST_WAIT) - Date.now();
    const timer = setTimeout(
      () => setSettledPrice(price),
      Math.min(waitingTime(QUIET_TIME), Math.max(restOfWait, 0)),
    );
    return () => clearTimeout(timer);
  }, [price, settledPrice]);

  return settledPrice;
}

interface PriceArguments {
  /** Whether the price is what the owner pays or what the carrier receives. */
  from: ConvertedPriceSide;
  price: number;
}

export const USE_CONVERTED_PRICE_QUERY_KEY = 'USE_CONVERTED_PRICE';

export async function queryConvertedPrice({
  from,
  price,
  t,
}: PriceArguments & WithTranslation): Promise<ConvertedPrice> {
  return unwrap(await apiClient.endpoints.prices.getConvertedPrice({ from, price }), t);
}

/** The price is part of the query key, so that a late answer never replaces a newer one. */
const useConvertedPrice = createRead(USE_CONVERTED_PRICE_QUERY_KEY, queryConvertedPrice);
