/*
 * Checks which texts become an address to open: http and https pass unchanged, a bare www gets
 * https, and the other texts give undefined.
 */
import { toWebAddress } from "./webAddress";

test.each([
  ["https://park.example/visit?day=1", "https://park.example/visit?day=1"],
  ["HTTP://park.example", "HTTP://park.example"],
  ["www.park.example/terms", "https://www.park.example/terms"],
  ["javascript:alert(localStorage.TOKEN)//https://park.example", undefined],
  ["java\nscript:alert(1)", undefined],
  ["data:text/html,<script>alert(1)</script>", undefined],
  ["file:///etc/hosts", undefined],
  ["/settings", undefined],
  ["https://", undefined],
  ["", undefined],
])("the web page at %j", (text, address) => {
  expect(toWebAddress(text)).toBe(address);
});
