import type { Drawing } from "./PictureSource";

/** Gives required files their type. */
export const drawings = <Name extends string>(files: Readonly<Record<Name, Drawing>>) => files;
