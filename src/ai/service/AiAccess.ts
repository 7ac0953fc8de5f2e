import { ErrorCode } from "@/core/enums/ErrorCode";
import { KeyStorage } from "@/core/names/KeyStorage";
import { createRequest } from "@/core/request/createRequest";
import { HttpError } from "@/core/request/HttpError";
import { httpClient } from "@/core/request/httpClient";
import type { SagaServices } from "@/core/saga/SagaServices";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { assertExists } from "@/core/utils/assertExists";
import { CodedError } from "@/core/utils/CodedError";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { integer, text } from "@/core/validator/rules";
import type { QueryCount } from "./QueryCount";

/** The AI service says it in words. */
export function isKeyExpired(failure: unknown): boolean {
  const text = failure instanceof HttpError ? failure.response?.data : (failure as Error | null)?.message;
  return typeof text === "string" && text.includes("expired");
}

interface AiKey {
  /** Of the learner's AI service. */
  apiHost: string;
  token: string;
}

const count = { curQuery: integer, maxQuery: integer };
const keyResolver = new (class extends resolverOf({ apiHost: text, token: text, ...count }) {})();
const countResolver = new (class extends resolverOf(count) {})();

/** The learner's own key to the AI service, which the app's server gives out for a short time. */
export class AiAccess {
  constructor(
    private readonly services: Pick<SagaServices, "database" | "models">,
    private readonly keyServer: string,
  ) {}

  getAccessToken(): Promise<string | null> {
    return this.services.models.sessionModel.getAccessToken(this.session);
  }

  async getUserId(): Promise<string> {
    return assertExists(await this.services.models.sessionModel.getUserId(this.session), "No learner.");
  }

  /** The stored key as long as the service takes it; `forceRefresh` always gets a new one. */
  async checkAndRefreshToken(forceRefresh = false): Promise<AiKey & QueryCount> {
    const userId = await this.getUserId();
    const names = [`${KeyStorage.AI_URL}_${userId}`, `${KeyStorage.KEY_AI}_${userId}`] as const;
    const [apiHost, token] = await Promise.all(names.map(KeyValueStorage.getString));
    if (apiHost && token && !forceRefresh && this.isSafe(apiHost)) return { apiHost, token };
    const accessToken = assertExists(await this.getAccessToken(), "Nobody is signed in.");
    const body = { refresh: forceRefresh };
    const request = createRequest("post", this.keyServer, "/get-key", { body, credentials: { accessToken } });
    const key = keyResolver.resolve((await httpClient.request(request)).data, true);
    if (!this.isSafe(key.apiHost)) {
      throw new CodedError(ErrorCode.GENERAL__INVALID_DATA, "The AI service has no safe address.");
    }
    await KeyValueStorage.saveString(names[0], key.apiHost);
    await KeyValueStorage.saveString(names[1], key.token);
    return key;
  }

  /** Does the work with the stored key, and once more with a new one when that has expired or leads nowhere. */
  async withKey<Result>(work: (key: AiKey) => Promise<Result>, forceRefresh = false): Promise<Result> {
    const key = await this.checkAndRefreshToken(forceRefresh);
    try {
      return await work(key);
    } catch (failure) {
      const isLost = failure instanceof HttpError && failure.kind === "network";
      if (forceRefresh || !(isLost || isKeyExpired(failure))) throw failure;
      return work(await this.checkAndRefreshToken(true));
    }
  }

  async getStatus({ apiHost, token }: AiKey) {
    const request = createRequest("get", apiHost, "/v1/status", { credentials: { apiKey: token } });
    return countResolver.resolve((await httpClient.request(request)).data, true);
  }

  /** The key travels only encrypted, or to the server that gave it out. */
  private isSafe(apiHost: string): boolean {
    try {
      const { protocol, origin } = new URL(apiHost);
      return protocol === "https:" || origin === new URL(this.keyServer).origin;
    } catch {
      return false;
    }
  }

  private get session() {
    return this.services.database.getDb("shared");
  }
}
