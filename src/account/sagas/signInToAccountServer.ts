import { SignInResponseResolver } from "@/validation/answers";
import { receiveUser } from "@/validation/receiveUser";
import type { LoginProviderEnum } from "../LoginProviderEnum";
import { postToAccountServer } from "./postToAccountServer";

const SIGN_IN = `mutation ($provider: String!, $email: String, $password: String, $token: String) {
  signIn(provider: $provider, email: $email, password: $password, token: $token) { user jwt }
}`;

interface Proof {
  provider: `${LoginProviderEnum}`;
  email?: string;
  password?: string;
  /** Of a provider other than the app's own. */
  token?: string;
}

/** Gives the account and a token for it. Stores nothing. */
export async function signInToAccountServer(base: string, variables: Proof) {
  const reply = await postToAccountServer(base, "/graphql", { query: SIGN_IN, variables });
  return receiveUser((reply as { data: { signIn: unknown } }).data.signIn, new SignInResponseResolver());
}
