import type { ComponentType } from "react";

/**
 * Views that nobody sees but every screen counts on, such as the one that finds a video's address. Each is loaded
 * once the app has drawn itself, and stays for as long as it runs.
 */
export type HiddenViewTable = Readonly<Record<string, () => Promise<ComponentType>>>;
