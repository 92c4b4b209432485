/** Pages of the onboarding module that can stand between the register form and the sign-up. */
export enum PageBeforeRegisterType {
  TRANSFERCARDS = "transfercards",
}
