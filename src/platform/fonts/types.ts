import type { FontSource } from "expo-font";

export interface Fonts {
  /** Begins to load them. Call it once, as early as the app can. */
  load(files: Readonly<Record<string, FontSource>>): void;
  /** Resolves when a first screen in this language can be drawn. Also when that failed: the system's type takes over. */
  waitUntilLoaded(language: string): Promise<void>;
  /** What the first screen did without, so that no later text jumps. Never rejects. */
  loadRest(): Promise<void>;
  /** The file of a cut that was loaded, for web pages: they cannot reach the app's fonts. */
  readBase64(name: string): Promise<string>;
}
