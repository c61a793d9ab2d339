const FEE_SHARE = 0.1;

export interface Price {
  /** What the owner pays, fees included. */
  price: number;
  /** What the carrier gets of `price`. */
  rider_price: number;
}

export function toFees(price: number): number {
  return Math.round(price * FEE_SHARE);
}

export function priceForOwner(price: number): Price {
  return { price, rider_price: price - toFees(price) };
}

/** The price for a carrier's share in cents, rounded so that its `rider_price` is this share again. */
export function priceForCarrier(share: number): Price {
  return priceForOwner(Math.round(share / (1 - FEE_SHARE)));
}
