import { Application, Managers } from "framework";

/** Whether the app runs without an account. As long as nobody has said so, it runs for a member. */
export class GuestHelper {
  static isGuest?: boolean;

  static setGuest(isGuest: boolean) {
    GuestHelper.isGuest = isGuest;
  }

  /** Who holds a token is a member: while their sign-in still runs, and also when they go on "without an account". */
  static getGuest() {
    return GuestHelper.isGuest && !Application.current.resolve(Managers.AUTH_MANAGER).token;
  }
}
