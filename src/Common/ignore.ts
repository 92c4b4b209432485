/** The error callback of a call whose failure the visitor is not told of. */
export const ignore = () => {};
