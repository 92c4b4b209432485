import { Application, type ErrorCallback, Managers, Service, type SuccessCallback } from "framework";
import type { Call } from "./Call";

type Order = "successFirst" | "errorFirst";

/**
 * One method of an operation and its service: from the caller's own arguments to the call. The callbacks
 * come after those arguments, so an optional one is written with "?", never with a default value: only
 * then does the function tell how many there are.
 */
export interface Row {
  (...own: never[]): Call<unknown, unknown>;
  order?: Order;
  serviceMethod?: string;
}

/** The first argument of many methods, which none reads. Never a function: the callbacks would slip by one. */
export type Unused = Record<string, unknown> | unknown[] | null | undefined;

export type Rows = Record<string, Row>;

type OnSuccess<R extends Row> =
  ReturnType<R> extends Call<infer Answer, unknown> ? SuccessCallback<Answer> | null : never;
type Result<R extends Row> =
  ReturnType<R> extends Call<unknown, infer Value> ? Promise<Value | undefined> : never;

type SuccessFirst<R extends Row> = (
  ...args: [...own: Parameters<R>, onSuccess?: OnSuccess<R>, onError?: ErrorCallback | null]
) => Result<R>;
type ErrorFirst<R extends Row> = (
  ...args: [...own: Parameters<R>, onError?: ErrorCallback | null, onSuccess?: OnSuccess<R>]
) => Result<R>;

export type OperationMethods<Table extends Rows> = {
  [Name in keyof Table]: Table[Name] extends { order: "successFirst" }
    ? SuccessFirst<Table[Name]>
    : ErrorFirst<Table[Name]>;
};

type ServiceMethods<Table extends Rows> = {
  [Name in keyof Table as Table[Name] extends { serviceMethod: infer Other extends string }
    ? Other
    : Name]: Table[Name] extends { order: "errorFirst" }
    ? ErrorFirst<Table[Name]>
    : SuccessFirst<Table[Name]>;
};

/** Both the operation and its service take the success callback first. */
export function successFirst<R extends Row>(row: R) {
  return Object.assign(row, { order: "successFirst" as const });
}

/** Both the operation and its service take the error callback first. */
export function errorFirst<R extends Row>(row: R) {
  return Object.assign(row, { order: "errorFirst" as const });
}

/** The service's method has another name than the operation's. */
export function onService<Name extends string, R extends Row>(serviceMethod: Name, row: R) {
  return Object.assign(row, { serviceMethod });
}

function notImplemented() {
  throw new Error("Method not implemented.");
}

/** The few methods that refuse by a rejected promise. */
export async function refused(): Promise<never> {
  throw new Error("Method not implemented.");
}

/** The verbs that a resource lacks refuse at once. No type names them, so calls to them do not compile. */
export function refuseVerbs(prototype: object) {
  for (const verb of ["Get", "Gets", "GetsAnonymous", "Post", "Put", "Delete"]) {
    Object.defineProperty(prototype, verb, { value: notImplemented, writable: true, configurable: true });
  }
}

/** Base of the services, which send the requests. All share the one HTTP manager and its hooks. */
export class PlatformService extends Service {
  constructor() {
    super(Application.current.resolve(Managers.HTTP_MANAGER));
  }
}
refuseVerbs(PlatformService.prototype);

/** Tells a call's own arguments from its two callbacks, also when it leaves some out. */
export function splitArguments(row: Row, args: unknown[]) {
  const own = Array.from({ length: row.length }, (_, index) => args[index]) as never[];
  return { own, callbacks: [args[row.length], args[row.length + 1]] };
}

export interface ServiceClass<Table extends Rows> {
  new (): PlatformService & ServiceMethods<Table>;
  rows: Table;
}

/** A service made of rows. With `needsData`, an answer without `data` calls no callback. */
export function service<Table extends Rows>(rows: Table, { needsData = false } = {}) {
  class RowsService extends PlatformService {
    static rows = rows;
  }
  for (const [name, row] of Object.entries(rows)) {
    const method = function (this: RowsService, ...args: unknown[]) {
      const { own, callbacks } = splitArguments(row, args);
      const [onSuccess, onError] = row.order === "errorFirst" ? callbacks.reverse() : callbacks;
      return row(...own).send(
        this._httpClient,
        onSuccess as SuccessCallback<unknown>,
        onError as ErrorCallback,
        needsData,
      );
    };
    Object.assign(RowsService.prototype, { [row.serviceMethod ?? name]: method });
  }
  return RowsService as unknown as ServiceClass<Table>;
}
