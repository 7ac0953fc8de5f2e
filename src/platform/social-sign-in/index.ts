/*
 * Signs in with Google through a web page and with Apple through the system's dialog; both end in
 * an identity token. The build's environment decides which of them is offered, and for Apple the
 * device has a say too. Turning back gives undefined, while other failures are thrown. Signing out
 * of Google only sets a flag that the next sign-in reads.
 */
import { Platform } from "react-native";
import type { SocialSignIn } from "./types";

export type { SocialProvider } from "./types";

/** What this build is registered with. Google's is its name for the app without the ending that all share. */
const GOOGLE_CLIENT_ID =
  Platform.OS === "ios"
    ? process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID
    : process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID;
const HAS_APPLE = Platform.OS === "ios" && process.env.EXPO_PUBLIC_APPLE_SIGN_IN === "true";

const GOOGLE = {
  authorizationEndpoint: "https://accounts.google.com/o/oauth2/v2/auth",
  tokenEndpoint: "https://oauth2.googleapis.com/token",
};

/**
 * Kept in memory and not set back: after one sign-out, each Google sign-in asks for the account
 * until the app starts anew.
 */
let mustChooseAccount = false;

// The modules are loaded when somebody signs in with them: most never do.
const loadApple = () => import("expo-apple-authentication");

async function signInWithApple(): Promise<string | undefined> {
  const { AppleAuthenticationScope, signInAsync } = await loadApple();
  const requestedScopes = [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL];
  try {
    return (await signInAsync({ requestedScopes })).identityToken ?? undefined;
  } catch (failure) {
    // Closing the dialog is an answer, not a failure.
    if ((failure as { code?: string }).code === "ERR_REQUEST_CANCELED") return undefined;
    throw failure;
  }
}

async function signInWithGoogle(): Promise<string | undefined> {
  const { AuthRequest, exchangeCodeAsync, Prompt } = await import("expo-auth-session");
  const clientId = `${GOOGLE_CLIENT_ID}.apps.googleusercontent.com`;
  // Google's scheme for native apps is the client ID turned around: "12-ab" gives
  // "com.googleusercontent.apps.12-ab:/oauthredirect".
  const redirectUri = `com.googleusercontent.apps.${GOOGLE_CLIENT_ID}:/oauthredirect`;
  const request = new AuthRequest({
    clientId,
    redirectUri,
    scopes: ["openid", "email", "profile"],
    prompt: mustChooseAccount ? Prompt.SelectAccount : undefined,
  });
  const result = await request.promptAsync(GOOGLE);
  if (result.type === "error") throw result.error ?? new Error("Google refused to sign in.");
  // A page that was closed or left ends here, without a token.
  if (result.type !== "success") return undefined;
  // The verifier matches the challenge that this same request sent, so the code can't be exchanged
  // with that of another request.
  const extraParams = { code_verifier: request.codeVerifier ?? "" };
  const code = result.params.code ?? "";
  return (await exchangeCodeAsync({ clientId, redirectUri, code, extraParams }, GOOGLE)).idToken;
}

export const socialSignIn: SocialSignIn = {
  async getProviders() {
    // Where `HAS_APPLE` is false the module is not even loaded.
    const isAppleOffered = HAS_APPLE && (await (await loadApple()).isAvailableAsync());
    return [...(GOOGLE_CLIENT_ID ? ["google" as const] : []), ...(isAppleOffered ? ["apple" as const] : [])];
  },
  async signIn(provider) {
    if (provider === "apple") return signInWithApple();
    if (provider === "google") return signInWithGoogle();
    throw new Error(`This build cannot sign in with ${provider}.`);
  },
  async signOut(provider) {
    if (provider === "google") mustChooseAccount = true;
  },
};
