// The one door to what the home does without. The browser build puts whatever two `import()` targets share into
// a script that the start loads, so only `parkModules.ts` names this file.

export { AnimalsShell } from "../Animals/AnimalsShell";
export { OtherPageView } from "../Home/OtherPageView";
export { OthersView } from "../Home/OthersView";
export { MapShell } from "../Map/MapShell";
export { MemberShell } from "../Member/MemberShell";
export { MemberPopUp } from "../Member/popups/MemberPopUp";
export { BasketView } from "../Shop/basket/BasketView";
export { hostedPayments } from "../Shop/payment/HostedPayments";
export { ShopShell } from "../Shop/ShopShell";
export { loadLibraries } from "./loadLibraries";
