/*
 * Ties container keys to types through imports that vanish at run time, so managers such as
 * LanguageManager can import this table without forming a cycle.
 */
import type { AuthManager } from "./AuthManager";
import type { HttpManager } from "./HttpManager";
import type { LanguageManager } from "./LanguageManager";
import type { ModuleManager } from "./ModuleManager";
import type { NavigationManager } from "./NavigationManager";
import type { PopUpManager } from "./PopUpManager";
import type { StorageManager } from "./StorageManager";
import type { ToastManager } from "./ToastManager";
import type { Translator } from "./TranslationManager";

/** A container key remembers the type of what is registered under it. */
export type Key<T> = string & { readonly type?: T };

/**
 * At run time a key is only its text, so no two entries may share one; the casts speak to the
 * compiler alone. A key of unknown tells it nothing about what is registered.
 */
export const Managers = {
  HTTP_MANAGER: "HTTP_MANAGER" as Key<HttpManager>,
  POPUP_MANAGER: "POPUP_MANAGER" as Key<PopUpManager>,
  AD_MANAGER: "AD_MANAGER" as Key<unknown>,
  AUTH_MANAGER: "AUTH_MANAGER" as Key<AuthManager>,
  DATA_MANAGER: "DATA_MANAGER" as Key<unknown>,
  STORAGE_MANAGER: "STORAGE_MANAGE" as Key<StorageManager>,
  LANGUAGE_MANAGER: "LANGUAGE_MANAGER" as Key<LanguageManager>,
  NAVIGATION_MANAGER: "NAVIGATION_MANAGER" as Key<NavigationManager>,
  TRANSLATION_MANAGER: "TRANSLATION_MANAGER" as Key<Translator>,
  MODULE_MANAGER: "MODULE_MANAGER" as Key<ModuleManager>,
  TOAST_MANAGER: "TOAST_MANAGE" as Key<ToastManager>,
};
