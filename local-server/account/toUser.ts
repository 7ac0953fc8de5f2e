/*
 * Flattens an account into the learner's record; fields of account.user win over the id and email
 * set before them.
 */
import type { Account, UserFields } from "./Accounts";

export function toUser(account: Account): UserFields {
  return { userId: account.id, email: account.email, ...account.user };
}
