export { tracking } from "./index.web";
