export type HeaderRecord = Record<string, string>;

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export type ContentType = 'json' | 'form-data';

export type RequestOptions = Omit<RequestInit, 'method' | 'headers' | 'body'> & { headers?: HeaderRecord };

export interface ClientConfig {
  baseURL: string;
  /** The options of every request. The headers are initial values, which the client can replace. */
  baseOptions?: RequestOptions;
}

/** What a client passes to its endpoints. */
export interface ClientContext extends ClientConfig {
  getHeaders: () => HeaderRecord;
}

export interface RequestConfig extends ClientContext {
  method: Method;
  /** The path below the client's address, which begins with "/". */
  url: string;
  type?: ContentType;
  /** The query values of a GET request, otherwise the body. */
  payload?: object | string;
  options?: RequestOptions;
}

/** Pages are numbered from 1. */
export interface PageArguments {
  page: number;
  perPage: number;
}

/** The messages of each field, by its name. `full_messages` contains all of them as sentences. */
export type FieldErrors = Record<string, string[]>;

export interface ApiErrorBody {
  error?: string;
  errors?: string[] | FieldErrors;
  code?: string;
}

export type ApiSuccess<Data> = Response & { ok: true; data: Data };
export type ApiFailure = Response & { ok: false; data: ApiErrorBody };

/** The platform's response with its parsed body. `ok` determines the type of the body. */
export type ApiResponse<Data = unknown> = ApiSuccess<Data> | ApiFailure;
