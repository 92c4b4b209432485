export class UtilHelper {
  /** A deep copy of a record. */
  static clone<T>(record: T): T {
    return JSON.parse(JSON.stringify(record));
  }
}
