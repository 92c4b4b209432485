/** The variants in which several screens of the kit exist. */
export enum TrevixKitVersionType {
  VERSION_ONE = "V1",
  VERSION_TWO = "V2",
  VERSION_THREE = "V3",
}
