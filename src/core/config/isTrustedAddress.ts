import { serviceNames } from "./createRawEnv";
import { env } from "./env";

const toUrl = (address: string): URL | undefined => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

const own = [env.SERVER_URL, ...serviceNames.map((name) => env[name])].map(
  (address) => toUrl(address)?.origin,
);
const hosts = (env.TRUSTED_HOSTS ?? "").split(",").map((host) => host.trim().toLowerCase());

/**
 * Whether an address that came over the network may be asked or opened: the servers this build was made for,
 * and over HTTPS the hosts it names. Whoever forges the settings cannot lead tokens or learners elsewhere.
 */
export function isTrustedAddress(address: string): boolean {
  const url = toUrl(address);
  if (!url) return false;
  return own.includes(url.origin) || (url.protocol === "https:" && hosts.includes(url.hostname));
}
