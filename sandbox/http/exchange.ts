import type { Fields } from './fields';

/** One request, read and checked. */
export interface Exchange {
  method: string;
  path: string;
  /** What stands at the `:names` of the route. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string | undefined>;
  body: Fields;
  /** Where the caller reached the sandbox, as "http://localhost:4010". */
  address: string;
}

export interface Answer {
  status: number;
  headers: Record<string, string>;
  content: string | Buffer;
}

export interface HttpRoute {
  method: string;
  /** `/rides/:rideId` */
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

/** The body of answers in which only the status counts. */
export const OK = { success: true };
