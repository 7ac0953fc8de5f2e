import { createRequest } from "@/core/request/createRequest";
import { HttpError } from "@/core/request/HttpError";
import { httpClient } from "@/core/request/httpClient";
import { assertExists } from "@/core/utils/assertExists";
import type { DatabaseHandle } from "@/platform/database/types";
import type { SessionModel } from "../models/SessionModel";

/** How reports tell which request had no token. */
const MISSING_TOKEN: Record<string, string> = {
  "/download-sets": "accessToken 1 error",
  "/download-specific-sets": "downloadIncompatibleSets error",
  "/download-user": "accessToken 2 error",
  "/upload-sets": "accessToken 38 error",
  "/upload-user": "accessToken 40 error",
  "/update-groupEx": "accessToken 41 error",
  "/upload-vocabulary": "accessToken 42 error",
};

const TOKEN_CHANGE_TIME = 500;

/** Sends requests in the name of the signed-in learner. */
export class SyncConnection {
  constructor(
    private readonly apiUrl: string,
    private readonly sharedDb: DatabaseHandle,
    private readonly sessionModel: SessionModel,
  ) {}

  /** Read anew for every request: it may have been renewed. */
  async getAccessToken(path = ""): Promise<string> {
    const token = await this.sessionModel.getAccessToken(this.sharedDb);
    return assertExists(token, MISSING_TOKEN[path] ?? "There is no access token.");
  }

  async getUserId(): Promise<string> {
    return assertExists(await this.sessionModel.getUserId(this.sharedDb), "userId 1 error");
  }

  get(path: string, query?: object): Promise<unknown> {
    return this.send("GET", path, query, null);
  }

  post(path: string, body: object, base?: string): Promise<unknown> {
    return this.send("POST", path, null, body, base);
  }

  private async send(
    method: string,
    path: string,
    query: object | null | undefined,
    body: object | null,
    base = this.apiUrl,
  ): Promise<unknown> {
    const sendWith = async (accessToken: string) =>
      (await httpClient.request(createRequest(method, base, path, query, body, { accessToken }))).data;
    const accessToken = await this.getAccessToken(path);
    try {
      return await sendWith(accessToken);
    } catch (failure) {
      if (!(failure instanceof HttpError) || failure.response?.status !== 401) throw failure;
      // The old token is refused as soon as the learner's new password counts, a moment before the new one is here.
      await new Promise((resolve) => setTimeout(resolve, TOKEN_CHANGE_TIME));
      const newToken = await this.getAccessToken(path);
      if (newToken === accessToken) throw failure;
      return sendWith(newToken);
    }
  }
}
