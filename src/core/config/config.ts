import { ConfigResolver } from "./ConfigResolver";
import { rawConfig } from "./rawConfig";

export type Config = typeof rawConfig;

/** The build configuration: fixed when the app is built, the same for everybody. */
export const config = new ConfigResolver().resolve(rawConfig, true) as Config;
