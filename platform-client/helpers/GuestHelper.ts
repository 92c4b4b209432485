/** Whether the app runs without an account. As long as nobody has said so, it runs for a member. */
export class GuestHelper {
  static isGuest?: boolean;

  static setGuest(isGuest: boolean) {
    GuestHelper.isGuest = isGuest;
  }

  static getGuest() {
    return GuestHelper.isGuest;
  }
}
