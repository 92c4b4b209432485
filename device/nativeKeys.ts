import Constants from "expo-constants";

/** Which of the native libraries this build has a key for. Each of them ends the app when it is used without. */
export interface NativeKeys {
  androidMap: boolean;
  facebook: boolean;
  googleOnIos: boolean;
}

export const nativeKeys: Partial<NativeKeys> = Constants.expoConfig?.extra?.nativeKeys ?? {};
