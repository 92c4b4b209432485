// Both libraries bring all of lodash, and the browser build puts what two `import()` targets share into the script
// of the start. So only `pickerCode.ts` names this file; other files import nothing but types from these libraries.

export { default as SelectDropdown } from "react-native-select-dropdown";
export { DatePicker } from "./DatePicker";
