import { Operation, type Service } from "framework";
import {
  type OperationMethods,
  type Rows,
  refuseVerbs,
  type ServiceClass,
  splitArguments,
} from "./PlatformService";

/** Base of the operations, which screens and managers call. Each has a service of its own. */
export class PlatformOperation<OwnService = Service> extends Operation {
  constructor(protected readonly _service: OwnService) {
    super();
  }
}
refuseVerbs(PlatformOperation.prototype);

/** The operation over a service made of rows. It takes the error callback before the success callback. */
export function operation<Table extends Rows>(OwnService: ServiceClass<Table>) {
  class RowsOperation extends PlatformOperation {
    constructor() {
      super(new OwnService());
    }
  }
  for (const [name, row] of Object.entries(OwnService.rows)) {
    const method = function (this: RowsOperation, ...args: unknown[]) {
      const { own, callbacks } = splitArguments(row, args);
      const service = this._service as unknown as Record<string, (...args: unknown[]) => unknown>;
      return service[row.serviceMethod ?? name](...own, ...(row.order ? callbacks : callbacks.reverse()));
    };
    Object.assign(RowsOperation.prototype, { [name]: method });
  }
  return RowsOperation as unknown as new () => PlatformOperation & OperationMethods<Table>;
}
