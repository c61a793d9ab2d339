import { addMonths } from '../clock';

const MIN_AMOUNT = 10_000;
const FINANCING_COST = 0.02;
const COUNT = 4;

interface Instalment {
  rank: number;
  date: string;
  amount: number;
}

export function allowsInstalments(amount: number): boolean {
  return amount >= MIN_AMOUNT;
}

/** Splits an amount into monthly payments that begin today. The first one includes the cents left over. */
export function planInstalments(amount: number, today: string): Instalment[] {
  const total = amount + Math.round(amount * FINANCING_COST);
  const part = Math.floor(total / COUNT);
  return Array.from({ length: COUNT }, (_, index) => ({
    rank: index + 1,
    date: addMonths(today, index),
    amount: index === 0 ? total - part * (COUNT - 1) : part,
  }));
}
