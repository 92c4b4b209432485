import { ContentShellViewStyle } from "framework";

/** Every park module draws its pages over the whole area. */
export class ModuleShellStyle extends ContentShellViewStyle {}
