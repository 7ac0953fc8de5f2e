// Node offers the same as a browser.
export { random } from "./index.web";
