import { ContentViewStyle } from "framework";

/** For views that leave their look to their owner. */
export class EmptyViewStyle extends ContentViewStyle {}
