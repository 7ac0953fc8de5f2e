import { apiHttpClient } from "@/core/request/apiHttpClient";
import { createRequest } from "@/core/request/createRequest";
import type { SagaServices } from "@/core/saga/SagaServices";
import { getAccessToken } from "./getAccessToken";

interface MainServerRequest {
  method?: "get" | "post";
  base: string;
  path: string;
  query?: object;
  body?: object;
  signal?: AbortSignal;
  /** The plain client leaves failures as they are; the usual one words them for the learner. */
  client?: typeof apiHttpClient;
}

/** Asks for what the main server gives to signed-in learners only. The answer is not checked yet. */
export async function askMainServer(services: SagaServices, request: MainServerRequest): Promise<unknown> {
  const { method = "get", base, path, query, body, signal, client = apiHttpClient } = request;
  const accessToken = await getAccessToken(services);
  return (
    await client.request(
      createRequest(method, base, path, { query, body, credentials: { accessToken }, cancelToken: signal }),
    )
  ).data;
}
