import { isRecord } from "@/core/utils/isRecord";
import type { AbstractResolver } from "@/core/validator/AbstractResolver";
import { receiveReply } from "@/core/validator/receiveReply";
import type { Rule, Rules } from "@/core/validator/rules";

/** The account server sends names that it does not know as empty, which no user may have. */
function clearEmptyNames(user: unknown): unknown {
  if (!isRecord(user)) return user;
  const { username, providerData } = user;
  const google = isRecord(providerData) ? providerData.google : undefined;
  return {
    ...user,
    ...(username === "" && { username: null }),
    ...(isRecord(google) &&
      !google.username && { providerData: { ...(providerData as object), google: null } }),
  };
}

/** Checks a reply that brings a user. One bad setting or missing name must not keep anybody from signing in. */
export function receiveUser<R extends Rules | Rule>(reply: unknown, resolver: AbstractResolver<R>) {
  const body = isRecord(reply)
    ? Object.fromEntries(Object.entries(reply).map(([key, value]) => [key, clearEmptyNames(value)]))
    : reply;
  return receiveReply(body, resolver, "Receiving a setting of the user");
}
