/** The address as a web page may be opened in the app: http and https alone, and "www.…" without either. */
export function toWebAddress(text: string): string | undefined {
  const address = /^www\./i.test(text) ? `https://${text}` : text;
  return /^https?:\/\/[^/]/i.test(address) ? address : undefined;
}
