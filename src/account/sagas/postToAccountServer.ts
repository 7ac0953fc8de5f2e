import { apiHttpClient } from "@/core/request/apiHttpClient";
import { createRequest } from "@/core/request/createRequest";

/** Gives the answer's body, which no resolver has checked yet. */
export async function postToAccountServer(
  base: string,
  path: string,
  body: object,
  accessToken?: string | null,
): Promise<unknown> {
  const { data } = await apiHttpClient.request(
    createRequest("post", base, path, { body, credentials: { accessToken } }),
  );
  return data;
}
