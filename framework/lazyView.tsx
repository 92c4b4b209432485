import { type LaterCode, useLaterCode } from "device/laterCode";
import type { ComponentType } from "react";

/**
 * A view out of code that the start does without. Once that is there, the view is drawn in the same pass as its
 * owner; until then `Waiting` stands in its place.
 */
export function lazyView<Code, Props extends object>(
  code: LaterCode<Code>,
  pick: (loaded: Code) => ComponentType<Props>,
  Waiting?: ComponentType<NoInfer<Props>>,
) {
  return function LazyView(props: Props) {
    const loaded = useLaterCode(code);
    const View = loaded ? pick(loaded) : Waiting;
    return View ? <View {...props} /> : null;
  };
}
