import type { Fields } from './fields';

/** One HTTP request with its parsed body. */
export interface Exchange {
  method: string;
  path: string;
  /** The values of the route's `:name` segments. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string | undefined>;
  body: Fields;
  /** The sandbox's address as this caller knows it, such as "http://localhost:4010". Links in answers begin with it. */
  address: string;
}

export interface Answer {
  status: number;
  headers: Record<string, string>;
  content: string | Buffer;
}

export interface HttpRoute {
  method: string;
  /** The pattern of the route's path, such as "/rides/:rideId". */
  path: string;
  answer(exchange: Exchange): Answer | Promise<Answer>;
}

export function jsonAnswer(body: unknown, { status = 200, headers = {} } = {}): Answer {
  return {
    status,
    headers: { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store', ...headers },
    content: JSON.stringify(body),
  };
}

/** The body of a successful answer that has no data. */
export const OK = { success: true };
