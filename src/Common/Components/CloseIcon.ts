export { CloseIcon } from "../../assets/drawings";
