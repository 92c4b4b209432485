import type * as phone from "./protectedStore";

/** A browser has no protected store: the values lie beside the others. */
export const protectedStore: typeof phone.protectedStore = {
  read: async (key) => localStorage.getItem(key),
  write: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
};
