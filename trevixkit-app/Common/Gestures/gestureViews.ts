// All that rests on the animation and gesture libraries, which weigh more than the rest of the app. Only
// `lazyGestures.ts` names this file; other files import nothing but types from these libraries.

export { CardCarousel } from "./CardCarousel";
export { Sheet } from "./Sheet";
