import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwake } from "./types";

// Browsers refuse while the page is hidden, and some always do: the screen then dims as usual.
const ignore = () => {};

export const keepAwake = {
  activate: () => void activateKeepAwakeAsync().catch(ignore),
  deactivate: () => void deactivateKeepAwake().catch(ignore),
} satisfies KeepAwake;
