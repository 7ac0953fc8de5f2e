import { baseConstants } from "../config/baseConstants";
import * as remoteSettings from "../config/remoteSettings";
import { ServiceRegistry } from "../store/ServiceRegistry";
import { isRecord } from "../utils/isRecord";
import { appNetwork } from "./appNetwork";
import { httpClient } from "./httpClient";
import { networkError } from "./networkError";
import type { HttpResponse } from "./RequestDescription";

/** Many servers tell of a failure with status 200, and null in the place of the answer: that is no "nothing found". */
function hasFailed(body: unknown): boolean {
  if (!isRecord(body)) return true;
  if (!Array.isArray(body.errors) || body.errors.length === 0) return false;
  return !isRecord(body.data) || Object.values(body.data).every((answer) => answer === null);
}

/** Asks the content service, or fails without asking where nothing gets through. */
export async function postGraphQL<Data = unknown>(
  query: string,
  variables: object,
  timeout = 10_000,
  isPersonal = false,
): Promise<HttpResponse<Data>> {
  const { isConnected } = ServiceRegistry.services.rootStore.networkStore;
  if (!isConnected && !remoteSettings.get("disableCheckNetwork") && !(await appNetwork.hasRecovered()))
    throw networkError();
  const response = await httpClient.request<Data>({
    method: "post",
    url: baseConstants.graphUrl,
    data: { query, variables },
    headers: {},
    timeout,
    isPersonal,
  });
  if (hasFailed(response.data)) throw new Error("The content service could not answer the query.");
  return response;
}
