/*
 * Checks which scanned texts lead to ordering, to a coupon or nowhere, with upper case, the order
 * of parameters, a trailing slash and empty text among the cases.
 */
import { readScannedLink } from "./scannedLink";

test.each([
  ["https://park.example/a/ClickAndCollect?from=poster", { to: "ordering" }],
  ["https://park.example/Coupon?ID=42&ref=7", { to: "coupon", id: 42 }],
  ["coupon?id=42", { to: "coupon", id: 42 }],
  ["https://park.example/coupon?ref=7&id=42", { to: "nowhere" }],
  ["https://park.example/coupon?id=42/", { to: "invalid" }],
  ["https://park.example/mycoupon?id=42", { to: "invalid" }],
  ["", { to: "invalid" }],
])("the scanned text %j", (text, link) => {
  expect(readScannedLink(text)).toEqual(link);
});
