/*
 * Creates guest accounts, changes their address or password, and renews tokens. The three routes
 * for changes differ only in the `Change` they build; `change` then checks the current password,
 * hashes the new one, stores the result and returns a new token. Addresses are normalized before
 * they reach the accounts, so that one address can't be registered in two spellings.
 */
import {
  ChangeEmailAndPasswordRequestResolver,
  ChangeEmailRequestResolver,
  ChangePasswordRequestResolver,
  SignUpRequestResolver,
} from "@/validation/requests";
import { type Routes, route } from "../http/Route";
import { emailAddress, normalizeEmail } from "../http/shapes";
import type { ServerContext } from "../ServerContext";
import type { Account } from "./Accounts";
import { hashPassword, MIN_PASSWORD_LENGTH } from "./passwords";
import { toUser } from "./toUser";

/**
 * A field left out stays as it is; only the current password is needed for every change.
 */
interface Change {
  currentPassword: string;
  email?: string;
  password?: string;
}

async function change({ accounts, database }: ServerContext, account: Account, wish: Change) {
  const { currentPassword, email, password } = wish;
  await accounts.checkPassword(account, currentPassword);
  // Hashing is slow and asynchronous, so it happens before the transaction, whose callback runs
  // synchronously. The account may change during this wait; `changeCredentials` then refuses the
  // outdated `account`.
  const passwordHash = password === undefined ? undefined : await hashPassword(password);
  const changed = database.transaction(() => accounts.changeCredentials(account, { email, passwordHash }));
  // The change ends all earlier tokens, including the caller's, who needs this one to stay signed
  // in.
  return { success: true, accessToken: accounts.createToken(changed) };
}

/** The main API's part of accounts: guests, changes of e-mail and password, new tokens. */
export const credentialRoutes: Routes = {
  "POST /api/sign-up": route({
    access: "anyone",
    body: new SignUpRequestResolver(MIN_PASSWORD_LENGTH).rules.body,
    // Takes the password out of the body, so that `...body` below passes on its hash alone.
    handle: async ({ context: { accounts }, body: { password, ...body } }) => {
      const passwordHash = await hashPassword(password);
      const email = normalizeEmail(body.email);
      const account = accounts.create({ ...body, email, passwordHash, provider: "guest" });
      return { currentUser: toUser(account), accessToken: accounts.createToken(account) };
    },
  }),

  "POST /api/change-email": route({
    access: "account",
    body: new ChangeEmailRequestResolver().rules.body,
    handle: ({ context, account, body }) =>
      change(context, account, { currentPassword: body.password, email: normalizeEmail(body.newEmail) }),
  }),

  "POST /api/change-password": route({
    access: "account",
    body: new ChangePasswordRequestResolver(MIN_PASSWORD_LENGTH).rules.body,
    handle: ({ context, account, body }) =>
      change(context, account, { currentPassword: body.currentPassword, password: body.newPassword }),
  }),

  "POST /api/change-email-and-password": route({
    access: "account",
    body: new ChangeEmailAndPasswordRequestResolver(MIN_PASSWORD_LENGTH).rules.body.refine(
      ({ newEmail }) => emailAddress.safeParse(newEmail).success,
      { path: ["newEmail"], message: "is no e-mail address" },
    ),
    handle: ({ context, account, body }) =>
      change(context, account, {
        currentPassword: body.currentPassword,
        email: normalizeEmail(body.newEmail),
        password: body.newPassword,
      }),
  }),

  "GET /api/user/refresh": route({
    access: "account",
    // Needs a token that is still valid; once it has expired, only signing in helps.
    handle: ({ context: { accounts }, account }) => ({ jwt: accounts.createToken(account) }),
  }),
};
