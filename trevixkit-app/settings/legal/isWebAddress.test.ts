import { isWebAddress } from "./isWebAddress";

test.each([
  ["https://wildmere.be/terms?lang=fr", true],
  ["http://www.wildmere.be", true],
  ["www.wildmere.be", true],
  ["http://localhost:8090/pages/legal", true],
  ["https://wildmere.be has our terms", false],
  ["See https://wildmere.be", false],
  ["http://wwwildmere.be", false],
  ["https://-wildmere.be", false],
  ["wildmere.be", false],
  ["javascript://wildmere.be", false],
])("%s: %s", (text, isAddress) => {
  expect(isWebAddress(text)).toBe(isAddress);
});
