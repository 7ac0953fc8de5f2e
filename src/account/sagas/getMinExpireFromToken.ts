interface Claims {
  exp?: number;
  /** A second token, of the single sign-on that gave out the first. */
  ssoToken?: string;
}

function readClaims(token: string): Claims {
  const content = token.split(".")[1]!.replace(/-/g, "+").replace(/_/g, "/").replace(/=+$/, "");
  return JSON.parse(atob(content));
}

/** The moment in milliseconds from which the token no longer holds; 0 when it cannot be read. */
export function getMinExpireFromToken(token: string): number {
  try {
    const { exp = 0, ssoToken } = readClaims(token);
    return Math.min(exp, ssoToken ? (readClaims(ssoToken).exp ?? 0) : exp) * 1000;
  } catch {
    return 0;
  }
}
