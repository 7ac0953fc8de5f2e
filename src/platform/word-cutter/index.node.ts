export * from "./index.web";
