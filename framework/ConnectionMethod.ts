/** The social sign-in methods. Each value is also the client id of that method's token grants. */
export const ConnectionMethod = {
  APPLE: "apple",
  FACEBOOK: "facebook",
  GOOGLE: "google",
} as const;

export type ConnectionMethod = (typeof ConnectionMethod)[keyof typeof ConnectionMethod];
