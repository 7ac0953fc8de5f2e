export { LightBoxInView } from "./LightBoxInView";
export { mergeDeep } from "./mergeDeep";
export { Navigation, type Opening } from "./Navigation";
export type * from "./types";

export const useKeyboardHeight = (_bottomInset: number): number => 0;
