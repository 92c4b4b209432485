import { ownTexts } from "../demo/data/messages";
import { serverTranslations } from "../demo/data/translations";
import { openOnPhone, type Phone } from "./phone";

/** With the option at this place of every choice, but for those that are named. */
export async function openKitHost(place = 0, choices: Record<string, string> = {}) {
  const { choiceGroups, chosen } = await import("../demo/kit/choices");
  for (const [name, options] of Object.values(choiceGroups).flatMap(Object.entries)) {
    chosen[name] = choices[name] ?? Object.keys(options).at(place);
  }
  const { DemoApplication } = await import("../demo/DemoApplication");
  DemoApplication.platformTexts = { ...ownTexts, ...serverTranslations };
  const { default: KitApplication } = await import("../demo/kit/KitApplication");
  return openOnPhone(<KitApplication />);
}

/** Every page and every popup of the registry, as a guest and then as a member. */
export async function tourKitHost(phone: Phone) {
  await tour(phone);
  await phone.open("/host");
  await phone.press(/^Se connecter/);
  await phone.see(/^Lena Peeters/);
  await tour(phone);
}

async function tour(phone: Phone) {
  await phone.tour();
  await phone.setLanguage("fr-BE");
  await phone.open("/host/popups");
  const buttons = phone.screen.root.findAll(
    ({ props }) => props.onPress && /^kit\.popups\./.test(props.text),
  );
  expect(buttons).not.toHaveLength(0);
  for (const { onPress } of buttons.map(({ props }) => props)) {
    await phone.do(onPress);
    await phone.rest();
  }
}
