import { ContentShellViewStyle } from "framework";

/** Of every module of the kit. */
export class ShellViewStyle extends ContentShellViewStyle {}
