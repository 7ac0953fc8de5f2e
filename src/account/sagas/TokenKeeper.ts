import { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { apiHttpClient } from "@/core/request/apiHttpClient";
import { createRequest } from "@/core/request/createRequest";
import { isRefused, isUnauthorized } from "@/core/request/getStatus";
import type { ServerErrorRecord } from "@/core/request/handleServerError";
import { httpClient, setTokenSource } from "@/core/request/httpClient";
import { assertExists } from "@/core/utils/assertExists";
import { CodedError } from "@/core/utils/CodedError";
import { createTurns } from "@/core/utils/createTurns";
import { reportFailure } from "@/core/utils/reportFailure";
import type { SessionModel } from "@/database/models/SessionModel";
import type { DatabaseHandle } from "@/platform/database/types";
import { ChangeEmailAndPasswordResponseResolver } from "@/validation/answers";
import { accountStrings } from "../accountStrings";
import { forgetGuestPassword, getGuestPassword } from "../guestPasswords";
import { LoginProviderEnum } from "../LoginProviderEnum";
import { signInToAccountServer } from "./signInToAccountServer";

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

const RENEWAL_TIME = 15 * 24 * 60 * 60 * 1000;
const TIME_LIMIT = 5000;

/** A new token in place of one that soon ends; nothing when it still holds long enough, or none is to be had. */
async function extendExpired(base: string, token: string | null): Promise<string | undefined> {
  if (!token || getMinExpireFromToken(token) > Date.now() + RENEWAL_TIME) return undefined;
  try {
    const request = createRequest("get", base, "/user/refresh", { credentials: { accessToken: token } });
    const { data } = await httpClient.request<{ jwt?: string }>({
      ...request,
      timeout: TIME_LIMIT,
      noRenewal: true,
    });
    return data?.jwt || undefined;
  } catch {
    return undefined;
  }
}

type SessionNews =
  ActionType.USER__SESSION_DELETED | ActionType.USER__SESSION_EXPIRED | ActionType.USER__SESSION_RENEWED;

interface Credentials {
  email: string;
  password: string;
}

const CHECK_TIME_LIMIT = 8000;
/** With this code the main server refuses the token of an account that no longer exists. */
const DELETED = "USER__DELETED";

interface Parts {
  apiUrl: string;
  signOnUrl: string;
  sharedDb: DatabaseHandle;
  sessionModel: SessionModel;
  readUser(): Promise<{ userId: string; email: string }>;
}

/** Keeps the signed-in learner's token valid: when it soon ends, when their credentials change, when it is refused. */
export class TokenKeeper {
  /** Those that this session had before. A request with any other token is not this learner's to repeat. */
  private readonly replacedTokens = new Set<string>();
  /** Sent in a change that got no answer: the server may hold them by now. */
  private unconfirmed?: Credentials;
  /** The token for which no other was to be had. */
  private expiredToken?: string;
  /** Each call has to send the newest token, and a refused request waits for the one that is on its way. */
  private readonly inTurn = createTurns();
  private isClosed = false;
  private tell?: (news: SessionNews) => void;

  constructor(private readonly parts: Parts) {}

  /** Answers for refused requests until the returned function is called, after which nothing is stored any more. */
  readonly subscribe = (tell: (news: SessionNews) => void): (() => void) => {
    this.tell = tell;
    // Without an answer nobody knows yet whether the session has expired: the next request asks again.
    const end = setTokenSource({
      getToken: async () => (await this.getToken().catch(() => null)) ?? undefined,
      renew: (token, url) => this.inTurn(() => this.renew(token, url)).catch(() => undefined),
    });
    return () => {
      this.isClosed = true;
      end();
    };
  };

  refresh(): Promise<void> {
    return this.inTurn(async () => {
      const token = await extendExpired(this.parts.apiUrl, await this.getToken());
      if (token) await this.store(token);
    });
  }

  /** `next` is what opens the account afterwards; without an address, the present one stays. */
  changeCredentials(url: string, body: object, next: { email?: string; password: string }): Promise<void> {
    return this.inTurn(async () => {
      const { email } = await this.parts.readUser();
      const hasToken = await this.sendChange(url, body, {
        email: next.email ?? email,
        password: next.password,
      });
      await this.forgetOldCredentials(email);
      if (!hasToken) throw new CodedError(accountStrings.logInWithNewData);
    });
  }

  /** Tells whether the change has brought a token. */
  private async sendChange(url: string, body: object, next: Credentials, isRepeat = false): Promise<boolean> {
    const token = assertExists(await this.getToken(), "Nobody is signed in.");
    let newToken: string | undefined;
    try {
      const request = createRequest("post", url, "", { body, credentials: { accessToken: token } });
      const { data } = await apiHttpClient.request({ ...request, noRenewal: true });
      newToken = new ChangeEmailAndPasswordResponseResolver().resolve(data, true).accessToken;
    } catch (failure) {
      const hasEnded = isUnauthorized(failure);
      if (isRefused(failure) && !hasEnded) throw failure;
      if (!hasEnded) this.unconfirmed = next;
      // The server may have made the change, in this try or an earlier one, and only its answer is missing.
      newToken = await this.signIn(next).catch(() => undefined);
      if (!newToken) {
        if (hasEnded && !isRepeat && (await this.renew(token, url)))
          return this.sendChange(url, body, next, true);
        throw failure;
      }
    }
    if (newToken) await this.store(newToken);
    return Boolean(newToken);
  }

  private async renew(refusedToken: string, url: string): Promise<string | undefined> {
    const current = await this.getToken();
    if (current !== refusedToken)
      return this.replacedTokens.has(refusedToken) && current ? current : undefined;
    const isExpired = refusedToken === this.expiredToken;
    if (!isExpired && !url.startsWith(this.parts.apiUrl) && !(await this.getRefusal(refusedToken)))
      return undefined;
    const token = isExpired ? undefined : await this.signInAgain();
    if (token) {
      await this.store(token);
    } else {
      const refusal = isExpired ? undefined : await this.getRefusal(refusedToken).catch(() => undefined);
      const isDeleted = refusal?.messages.some(({ id }) => id === DELETED);
      this.expiredToken = refusedToken;
      this.tell?.(isDeleted ? ActionType.USER__SESSION_DELETED : ActionType.USER__SESSION_EXPIRED);
    }
    return token;
  }

  /** Only the main server ends a session: a fault of another service must not throw the learner out. */
  private async getRefusal(accessToken: string): Promise<ServerErrorRecord | undefined> {
    const request = createRequest("get", this.parts.apiUrl, "/download-user", {
      credentials: { accessToken },
    });
    try {
      await apiHttpClient.request({ ...request, timeout: CHECK_TIME_LIMIT, noRenewal: true });
      return undefined;
    } catch (failure) {
      if (!isUnauthorized(failure)) throw failure;
      return failure as ServerErrorRecord;
    }
  }

  /** With what the device knows of the credentials. A guest has never seen the password, and cannot be asked. */
  private async signInAgain(): Promise<string | undefined> {
    const { email } = await this.parts.readUser();
    const token = this.unconfirmed && (await this.signIn(this.unconfirmed));
    if (token) {
      await this.forgetOldCredentials(email);
      return token;
    }
    const password = await getGuestPassword(email);
    return password ? this.signIn({ email, password }) : undefined;
  }

  /** Nothing when the credentials open no account, or somebody else's. Fails when the server does not tell. */
  private async signIn(credentials: Credentials): Promise<string | undefined> {
    const { userId } = await this.parts.readUser();
    try {
      const proof = { provider: LoginProviderEnum.JWT, ...credentials };
      const { user, jwt } = await signInToAccountServer(this.parts.signOnUrl, proof);
      return user.userId === userId ? jwt : undefined;
    } catch (failure) {
      if (isRefused(failure)) return undefined;
      throw failure;
    }
  }

  /** Changed is changed, whatever becomes of the old password. */
  private async forgetOldCredentials(email: string): Promise<void> {
    this.unconfirmed = undefined;
    await forgetGuestPassword(email).catch((failure) =>
      reportFailure(failure, "Forgetting a guest's password"),
    );
  }

  /** Fails after sign-out: the stored token may then be the next learner's. */
  private async getToken(): Promise<string | null> {
    const token = await this.parts.sessionModel.getAccessToken(this.parts.sharedDb);
    if (this.isClosed) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
    return token;
  }

  private async store(token: string): Promise<void> {
    const old = await this.getToken();
    if (old) this.replacedTokens.add(old);
    await this.parts.sessionModel.keepAccessToken(token);
    // Once more: the learner may have signed out meanwhile.
    await this.getToken();
    await this.parts.sharedDb.transaction((transaction) =>
      this.parts.sessionModel.upsertAccessToken(transaction, token),
    );
    this.tell?.(ActionType.USER__SESSION_RENEWED);
  }
}
