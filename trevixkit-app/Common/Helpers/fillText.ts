/** A text with a value in place of its first "{1}". A language may lack the text, and a record the value. */
export const fillText = (text: string | null | undefined, value: string | number | null | undefined) =>
  // As a function, since "$" means something in a replacement text.
  (text ?? "").replace("{1}", () => String(value ?? ""));
