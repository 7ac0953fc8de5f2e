import type { FontSource } from "expo-font";

/** The bundler names a font by its path on the server. */
export const locateFont = async (source: FontSource | undefined): Promise<string> =>
  new URL(String(source), location.href).href;
