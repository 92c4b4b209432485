// Node and Chromium have these, the phones' engine has not. The types must keep refusing them, whichever
// editions of the language a package asks for.

// @ts-expect-error
[].toSorted;
// @ts-expect-error
Object.groupBy;
// @ts-expect-error
Array.fromAsync;
// @ts-expect-error
new Map().values().map;
