/*
 * Drives ParkApplication through one long walk, in which each step starts from the screen that the
 * step before has left. signInAtPark ends in English, which the button names after it rely on.
 * Steps also fail on the faults that phone.ts gathers, so pages without a see are checked too.
 */
import { signInAtPark } from "./park";
import { openOnPhone } from "./phone";

test("a member signs in, buys a ticket, and looks at the wallet, the wizard and the scanner", async () => {
  const { ParkApplication } = await import("../src/App/ParkApplication");
  const phone = await openOnPhone(<ParkApplication />);
  await signInAtPark(phone);

  await phone.open("/shop");
  await phone.press("Information", "Close");
  await phone.press("Family tickets");
  await phone.press("Change date");
  await phone.see("Mo");
  await phone.press("Confirm");
  // A string must equal the whole name, here the texts of the card joined without spaces: "i", the
  // title, the group and the price.
  await phone.press("iFamily day ticket2 adults and 2 children132,00€");
  await phone.press("Add to basket");
  await phone.press("Continue without");
  await phone.press("My shopping cart (1)");
  await phone.press("Go to payement132,00 €");
  await phone.see("Enter your postal code");
  await phone.type(/postal code/i, "1000");
  await phone.press(/^Go to payement/);
  await phone.payInBrowser();
  await phone.see(/^Thank you/);

  await phone.open("/member");
  await phone.see("Valid on");
  await phone.see(/^Entrée adulte/);
  // Places count from 0, so this is the third card.
  await phone.swipeTo(2);
  await phone.see(/^Entrée famille/);
  await phone.miss(/^Entrée adulte/);
  await phone.press("Manage my Membership Cards");
  await phone.press("Link the pass to an account");
  await phone.press("Next");
  await phone.press("Next");
  await phone.press("Next");
  await phone.see("janvier");

  await phone.open("/shop");
  await phone.press("Members");
  await phone.press("Add my membership card");
  await phone.see("Scan your membership card");
});
