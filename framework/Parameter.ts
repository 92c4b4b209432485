/** A query parameter; any record with these two fields will do. */
export class Parameter {
  constructor(
    public key: string,
    public value: string | number | boolean,
  ) {}
}
