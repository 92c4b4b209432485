import { demoAccounts } from "../demo/data/accounts";
import type { Phone } from "./phone";

/** By the form, as the demo's first member. The app speaks English afterwards. */
export async function signInAtPark(phone: Phone) {
  const [{ email, password }] = demoAccounts;
  await phone.rest();
  await phone.setLanguage("fr-BE");
  await phone.open("/member/login");
  await phone.type("E-mail", email);
  await phone.type("Mot de passe", password);
  await phone.press("Se connecter");
  await phone.see(/Lena/);
  await phone.setLanguage("en-GB");
}
