import { ErrorCode } from "@/core/enums/ErrorCode";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { assertExists } from "@/core/utils/assertExists";
import { CodedError } from "@/core/utils/CodedError";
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

/** Sends requests in the name of one learner, and none once that learner has signed out. */
export class SyncConnection {
  private readonly controller = new AbortController();

  constructor(
    readonly userId: string,
    private readonly apiUrl: string,
    private readonly sharedDb: DatabaseHandle,
    private readonly sessionModel: SessionModel,
  ) {}

  /** Read anew for every request: it may have been renewed. */
  async getAccessToken(path = ""): Promise<string> {
    const token = await this.sessionModel.getAccessToken(this.sharedDb);
    // Read after the token: a session that has changed in between shows here.
    const owner = await this.sessionModel.getUserId(this.sharedDb);
    if (this.controller.signal.aborted || (owner !== null && owner !== this.userId))
      throw new CodedError(ErrorCode.GENERAL__CANCELLED, "The learner has signed out.");
    assertExists(owner, "userId 1 error");
    return assertExists(token, MISSING_TOKEN[path] ?? "There is no access token.");
  }

  get(path: string, query?: object): Promise<unknown> {
    return this.send("GET", path, query, null);
  }

  post(path: string, body: object, base?: string): Promise<unknown> {
    return this.send("POST", path, null, body, base);
  }

  /** Also ends what is under way: promises outlive the saga that waited for them. */
  close(): void {
    this.controller.abort();
  }

  private async send(
    method: string,
    path: string,
    query: object | null | undefined,
    body: object | null,
    base = this.apiUrl,
  ): Promise<unknown> {
    const accessToken = await this.getAccessToken(path);
    const request = createRequest(method, base, path, {
      query,
      body,
      credentials: { accessToken },
      cancelToken: this.controller.signal,
    });
    return (await httpClient.request(request)).data;
  }
}
