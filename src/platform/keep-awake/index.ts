import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwake } from "./types";

// Browsers refuse while the page is hidden, and some always do: the screen then dims as usual.
const ignore = () => {};
/** A browser's lock that is asked for anew would hold for ever: the old one goes first. */
let last = Promise.resolve();
const letGo = () => deactivateKeepAwake().catch(ignore);

export const keepAwake = {
  activate() {
    last = last.then(letGo).then(() => activateKeepAwakeAsync().catch(ignore));
  },
  deactivate() {
    last = last.then(letGo);
  },
} satisfies KeepAwake;
