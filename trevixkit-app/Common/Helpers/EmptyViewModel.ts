export { PlainViewModel as EmptyViewModel } from "./PlainViewModel";
