import { config } from "@/core/config/config";
import { random } from "@/platform/random";
import { secureStorage } from "@/platform/secure-storage";

/** 32 signs that nobody takes for one another: guests may have to type them. */
const SIGNS = "abcdefghijkmnpqrstuvwxyz23456789";
const LENGTH = 16;

const { guestEmailDomain, guestPassword } = config.general;

export const isGuestEmail = (email: string): boolean => email.toLowerCase().endsWith(guestEmailDomain);

const getKey = (email: string) => `guest.${email.toLowerCase()}`;

export const createGuestPassword = (): string =>
  Array.from(random.getBytes(LENGTH), (byte) => SIGNS[byte % SIGNS.length]).join("");

/** Without it nobody gets into the account again, so it goes along to a new iPhone. */
export const keepGuestPassword = (email: string, password: string): Promise<void> =>
  secureStorage.set(getKey(email), password, true);

/**
 * The password that the app made for a guest, with which the account can be entered again on this device.
 * Nothing once the guest has chosen one, and for everybody else.
 */
export async function getGuestPassword(email: string): Promise<string | undefined> {
  if (!isGuestEmail(email)) return undefined;
  const kept = await secureStorage.get(getKey(email));
  return (kept ?? guestPassword) || undefined;
}

/** For a guest who has chosen a password or an address of their own. */
export async function forgetGuestPassword(email: string): Promise<void> {
  // Emptied, not deleted: an account without an entry counts as an old one, with the shared password.
  if (isGuestEmail(email)) await secureStorage.set(getKey(email), "", true);
}
