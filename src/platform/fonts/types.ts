import type { FontSource } from "expo-font";

export interface Fonts {
  /** Begins to load them. Call it once, as early as the app can. */
  load(files: Readonly<Record<string, FontSource>>): void;
  /** Resolves when texts can be drawn in them. Also when that failed: the system's own type takes over. */
  waitUntilLoaded(): Promise<void>;
  /** The file of a cut that was loaded, for web pages: they cannot reach the app's fonts. */
  readBase64(name: string): Promise<string>;
}
