import type * as phone from "./safeArea";

// Nothing covers a browser's window, and measuring that would lay the page out before it is drawn.
export const initialInsets: typeof phone.initialInsets = undefined;

export const SafeAreaRoot: typeof phone.SafeAreaRoot = ({ children }) => children;

export const ClearOfBars: typeof phone.ClearOfBars = ({ children }) => children;

export const WithInsets: typeof phone.WithInsets = ({ children }) => children(null);
