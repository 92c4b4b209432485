import { createContext, type ReactNode } from "react";
import { withContext } from "./withContext";

/** The strips of the screen above and below the app's content. The host's root decides what they look like. */
export interface StyleMembers {
  safeAreaColor: string;
  changeSafeAreaColor: (color: string) => void;
  showSafeArea: boolean;
  changeShowSafeArea: (isShown: boolean) => void;
}

const nobodyDecides: StyleMembers = {
  safeAreaColor: "",
  changeSafeAreaColor: () => {},
  showSafeArea: true,
  changeShowSafeArea: () => {},
};

export const StyleContext = createContext(nobodyDecides);

export function StyleContextProvider({
  children,
  ...members
}: Partial<StyleMembers> & { children?: ReactNode }) {
  return <StyleContext value={{ ...nobodyDecides, ...members }}>{children}</StyleContext>;
}

/** The root's answers win over what a page is given. */
export const withStyleContext = withContext(StyleContext, (members, own) => ({ ...own, ...members }));
