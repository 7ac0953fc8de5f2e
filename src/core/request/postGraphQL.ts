import { baseConstants } from "../config/baseConstants";
import * as remoteSettings from "../config/remoteSettings";
import { ServiceRegistry } from "../store/ServiceRegistry";
import { httpClient } from "./httpClient";
import { networkError } from "./networkError";
import type { HttpResponse } from "./RequestDescription";

/** Asks the content service, or fails at once while the device is known to be offline. */
export async function postGraphQL<Data = unknown>(
  query: string,
  variables: object,
  timeout = 10_000,
  headers: Record<string, string> = {},
  url: string = baseConstants.graphUrl,
): Promise<HttpResponse<Data>> {
  const { isConnected } = ServiceRegistry.services.rootStore.networkStore;
  if (!isConnected && !remoteSettings.get("disableCheckNetwork")) throw networkError();
  return httpClient.request<Data>({ method: "post", url, data: { query, variables }, headers, timeout });
}
