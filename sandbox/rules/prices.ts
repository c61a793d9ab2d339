const FEE_SHARE = 0.1;

export interface Price {
  /** What the owner pays, fees included. */
  price: number;
  /** What the carrier gets of it. */
  rider_price: number;
}

export function toFees(price: number): number {
  return Math.round(price * FEE_SHARE);
}

export function priceForOwner(price: number): Price {
  return { price, rider_price: price - toFees(price) };
}

/** From the carrier's share; a whole one comes out again when the price is taken apart. */
export function priceForCarrier(share: number): Price {
  return priceForOwner(Math.round(share / (1 - FEE_SHARE)));
}
