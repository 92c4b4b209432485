/**
 * The framework's web branch: browser history, window size kept in the root's state, a white panel
 * round every popup. A host that wants it says so on the global object before it loads the framework.
 * An app that merely runs in a browser leaves it off and behaves as on a phone.
 */
export const isWebBranch = (globalThis as { velmoraWebBranch?: boolean }).velmoraWebBranch === true;
