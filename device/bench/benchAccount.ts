import { type BenchAnswers, benchAnswer } from "./index";

type Account<Name extends keyof BenchAnswers> = Exclude<BenchAnswers[Name], string | undefined>;

/** The account that signs in within a browser. Without an answer the sign-in counts as cancelled. */
export function benchAccount<Name extends "facebook" | "apple" | "google">(name: Name): Account<Name> {
  const answer = benchAnswer(name) ?? "cancelled";
  if (answer === "cancelled") throw new Error(`The ${name} sign-in was cancelled`);
  if (answer === "failed") throw new Error(`The ${name} sign-in failed`);
  return answer as Account<Name>;
}
