export { FileVideo } from "./FileVideo";
export { HostVideo } from "./HostVideo";
