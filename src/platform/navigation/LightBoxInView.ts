import { createContext } from "react";

/**
 * Turns true when a phone begins to show the light box. iOS lets the one before it leave first, which takes as long as
 * it takes to tap again. Browsers show it at once, and leave this false.
 */
export const LightBoxInView = createContext(false);
