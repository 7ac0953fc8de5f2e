import type { Config } from "@/core/config/config";
import { escapePattern } from "@/core/text/escapePattern";
import { email, oneOf, pattern, text, textOfAtLeast } from "@/core/validator/rules";

/** Matches every text that does not end with the suffix. Addresses are the same in small and capital letters. */
const notEndsWith = (suffix: string) => new RegExp(`^(?![\\s\\S]*${escapePattern(suffix)}$)`, "i");

/** What a new address and a new password must be; the names of the fields decide the error code. */
export const createCredentialRules = ({ general, user }: Config) => ({
  // An empty text counts as missing, not as a wrong address or a weak password.
  email: text.pipe(email).pipe(pattern(notEndsWith(general.guestEmailDomain), "notEndsWithGuestDomain")),
  password: text.pipe(textOfAtLeast(user.passwordMinLength)),
  repeated: (password: string) => oneOf([password]),
});
