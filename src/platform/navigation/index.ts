export { AboveScreens } from "./AboveScreens";
export { LightBoxInView } from "./LightBoxInView";
export { mergeDeep } from "./mergeDeep";
export { Navigation, type Opening } from "./Navigation";
export { NavigationRoot } from "./NavigationRoot";
export type * from "./types";
export { useKeyboardHeight } from "./useKeyboardHeight";
