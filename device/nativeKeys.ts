import { requireOptionalNativeModule } from "expo";

/** Which of the native libraries the installed app has a key for. Each of them ends the app when it is used without. */
export interface NativeKeys {
  androidMap: boolean;
  facebook: boolean;
  googleOnIos: boolean;
}

/** As text on Android. `Constants.expoConfig` would be that of an update over the air, which brings no keys. */
const built = requireOptionalNativeModule<{ manifest?: unknown }>("ExponentConstants")?.manifest;
const { extra } = (typeof built === "string" ? JSON.parse(built) : built) ?? {};

export const nativeKeys: Partial<NativeKeys> = extra?.nativeKeys ?? {};
