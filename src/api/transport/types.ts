export type HeaderRecord = Record<string, string>;

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export type ContentType = 'json' | 'form-data';

export type RequestOptions = Omit<RequestInit, 'method' | 'headers' | 'body'> & { headers?: HeaderRecord };

export interface ClientConfig {
  baseURL: string;
  /** Their headers are the first ones of the client's header store. */
  baseOptions?: RequestOptions;
}

/** What every endpoint of a client knows of its client. */
export interface ClientContext extends ClientConfig {
  getHeaders: () => HeaderRecord;
}

export interface RequestConfig extends ClientContext {
  method: Method;
  /** Begins with "/". */
  url: string;
  type?: ContentType;
  /** Query values of a GET, body of the other verbs. */
  payload?: object | string;
  options?: RequestOptions;
}

/** Pages are numbered from 1. */
export interface PageArguments {
  page: number;
  perPage: number;
}

/** Field name to its messages; `full_messages` holds them all as sentences. */
export type FieldErrors = Record<string, string[]>;

export interface ApiErrorBody {
  error?: string;
  errors?: string[] | FieldErrors;
  code?: string;
}

export type ApiSuccess<Data> = Response & { ok: true; data: Data };
export type ApiFailure = Response & { ok: false; data: ApiErrorBody };

/** The platform's response with its parsed body; `ok` tells which body it is. */
export type ApiResponse<Data = unknown> = ApiSuccess<Data> | ApiFailure;
