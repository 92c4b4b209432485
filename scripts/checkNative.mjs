// Looks into generated native projects for what would end the app on a phone, or stop its build.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

/**
 * The first two arguments are Node and this script; without a third, the current folder is looked
 * into.
 */
const [, , folder = "."] = process.argv;
/**
 * Throws when the file does not exist, so a missing manifest or plist ends the script before a
 * rule is judged.
 */
const read = (path) => readFileSync(join(folder, path), "utf8");

const resources = "android/app/src/main/res";
/**
 * Joins the strings.xml of the different language folders into one text, so that a text for iOS is
 * found in whichever folder it landed.
 */
const androidTexts = readdirSync(join(folder, resources), { recursive: true })
  .filter((path) => path.endsWith("strings.xml"))
  .map((path) => read(join(resources, path)))
  .join();
const manifest = read("android/app/src/main/AndroidManifest.xml");
const application = read("android/app/src/main/java/be/wildmere/app/MainApplication.kt");
const info = read("ios/Wildmere/Info.plist");

/**
 * Each value is worked out while the object is built and must be true when things are well, which
 * is why the two searches for unwanted texts are negated. The key doubles as the message for a
 * broken rule.
 */
const rules = {
  "iOS has a scene manifest": info.includes("UIApplicationSceneManifest"),
  "iOS needs no certificate without a team": !/applesignin|aps-environment/.test(
    read("ios/Wildmere/Wildmere.entitlements"),
  ),
  "iOS says why it asks for the camera, in Dutch too": read(
    "ios/Wildmere/Supporting/nl.lproj/InfoPlist.strings",
  ).includes("NSCameraUsageDescription"),
  "iOS has its fonts built in": info.includes("Inter_700Bold.ttf"),
  "Android holds none of the texts for iOS": !androidTexts.includes("UsageDescription"),
  "Android has its fonts built in": application.includes('"Inter.ttf"'),
  "Android stays light by night": read(`${resources}/values/styles.xml`).includes(
    '"AppTheme" parent="Theme.AppCompat.Light',
  ),
  "Android may ask for the camera": manifest.includes('android.permission.CAMERA"/>'),
  "iOS says why it asks for the photos": info.includes("NSPhotoLibraryUsageDescription"),
  "Android may hand over to the map, the telephone and the mail": ["geo", "tel", "mailto"].every((scheme) =>
    manifest.includes(`android:scheme="${scheme}"`),
  ),
  "Android shows notifications in the app's own channel": manifest.includes(
    'default_notification_channel_id" android:value="default"',
  ),
  "Android asks for no advertising id": manifest.includes('AD_ID" tools:node="remove"'),
};

const broken = Object.keys(rules).filter((rule) => !rules[rule]);
for (const rule of broken) console.error(`No longer true: ${rule}`);
// One broken rule is enough for exit code 1, by which a calling script can tell that it must stop.
process.exit(broken.length ? 1 : 0);
