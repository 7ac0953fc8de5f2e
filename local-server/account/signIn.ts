/*
 * Answers the GraphQL sign-in, both with a password and with a provider's token.
 * `createSignInRoot` makes the resolvers for one request; `signIn` sends provider "jwt" to the
 * password check in `Accounts` and any other to `signInWithProvider`. Both ways end in an account,
 * from which the user and a new token are made.
 */
import { buildSchema } from "graphql";
import { BlockedError } from "../http/BlockedError";
import type { Call } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { emailAddress } from "../http/shapes";
import type { ServerContext } from "../ServerContext";
import type { Account, Accounts } from "./Accounts";
import { toUser } from "./toUser";

export const signInSchema = buildSchema(`
  scalar JSON
  type SignIn { user: JSON jwt: String }
  type Query { health: Boolean }
  type Mutation {
    signIn(provider: String!, email: String, password: String, token: String): SignIn
  }
`);

interface SignInArguments {
  provider: string;
  email?: string | null;
  password?: string | null;
  token?: string | null;
}

type Caller = Pick<Call<"anyone", unknown, unknown>, "isLocal" | "caller">;

/** The resolvers of `signInSchema`. */
export function createSignInRoot({ accounts }: ServerContext, { isLocal, caller }: Caller) {
  // Belongs to this one root object, so each request needs its own; a shared one would refuse
  // every sign-in after the first.
  let isAsked = false;
  return {
    health: true,
    signIn: async ({ provider, email, password, token }: SignInArguments) => {
      // Under different names, one query could try a thousand passwords.
      if (isAsked) throw new ServerError("GENERAL__INVALID_DATA", "Sign in once in a query");
      // Set before the first `await` and never reset, so even a failed sign-in uses up the query's
      // only try.
      isAsked = true;
      const account =
        provider === "jwt"
          ? await accounts.signIn(email?.trim().toLowerCase() ?? "", password ?? "", caller)
          : signInWithProvider(accounts, provider, token ?? "", isLocal);
      return { user: toUser(account), jwt: accounts.createToken(account) };
    },
  };
}

function signInWithProvider(accounts: Accounts, provider: string, token: string, isLocal: boolean): Account {
  const wrong = (detail: string) => new ServerError("USER__WRONG_CREDENTIALS", detail);
  if (!["google", "facebook", "apple"].includes(provider)) throw wrong("The provider is unknown");
  // No provider can be asked from here, so the only token is an address. It proves nothing: it counts only
  // from this machine, and opens nothing that has a password.
  const email = emailAddress.safeParse(isLocal && token.startsWith("test:") ? token.slice(5) : "");
  if (!email.success) throw wrong("The provider's token is not valid");
  // The first sign-in with an address creates its account, without a password.
  const account = accounts.findByEmail(email.data) ?? accounts.create({ email: email.data, provider });
  if (account.passwordHash !== null) throw wrong("The account signs in with a password");
  if (account.blocked) throw new BlockedError();
  return account;
}
