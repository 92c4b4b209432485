// What a browser has and the test environment lacks.
const { TextDecoder, TextEncoder } = require("node:util");

// A decoder that is already there stays; the encoder is Node's in either case.
Object.assign(globalThis, { TextDecoder: globalThis.TextDecoder ?? TextDecoder, TextEncoder });

if (typeof window !== "undefined") {
  // Answers no to every media query and never reports a change.
  window.matchMedia ??= () => ({ matches: false, addEventListener() {}, removeEventListener() {} });
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
}

if (typeof document !== "undefined" && !document.fonts) {
  globalThis.FontFace = class {};
  document.fonts = { add() {} };
}
