/** Like `JSON.parse`, but lists lose their null entries: servers send them, and no page can draw one. */
export function parseJson<T>(text: string): T {
  const value = JSON.parse(text);
  dropNulls(value);
  return value;
}

function dropNulls(value: unknown) {
  if (typeof value !== "object" || value === null) return;
  if (Array.isArray(value)) {
    for (let at = value.lastIndexOf(null); at >= 0; at = value.lastIndexOf(null, at)) value.splice(at, 1);
  }
  for (const member of Object.values(value)) dropNulls(member);
}
