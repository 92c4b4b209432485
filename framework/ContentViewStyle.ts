/** The style entries a view draws with. A concrete style adds them as fields. */
export class ContentViewStyle<View = unknown> {
  constructor(readonly _view: View) {}
}
