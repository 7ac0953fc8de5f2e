import { resolverOf } from "../validator/AbstractResolver";
import { anyText, boolean, pattern, record } from "../validator/rules";
import { rawConfig } from "./rawConfig";

const directory = pattern(/^https?:\/\/\S+\/$/, "address ending with a slash");
const base = pattern(/^https?:\/\/\S*[^\s/]$/, "address ending without a slash");

/**
 * Types keep the configuration's own values right. These come from the build's environment, and paths are
 * joined to them without a separator.
 */
class ConfigResolver extends resolverOf({
  general: record({
    urlHi: directory,
    magicLink: boolean,
    SSO_API: base,
    API_END_POINT_SUB: directory,
    API_URL_V2: base,
    CMS_URL: base,
    CMS_URL_CHAT_V2: base,
    learningApiUrl: directory,
    guestPassword: anyText,
  }),
}) {}

export type Config = typeof rawConfig;

/** The build configuration: fixed when the app is built, the same for everybody. */
export const config = new ConfigResolver().resolve(rawConfig, true) as Config;
