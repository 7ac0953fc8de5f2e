import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { getMinExpireFromToken } from "./getMinExpireFromToken";

const RENEWAL_TIME = 15 * 24 * 60 * 60 * 1000;
const TIME_LIMIT = 5000;

/** A new token in place of one that soon ends; nothing when it still holds long enough, or none is to be had. */
export async function extendExpired(base: string, token: string | null): Promise<string | undefined> {
  if (!token || getMinExpireFromToken(token) > Date.now() + RENEWAL_TIME) return undefined;
  try {
    const request = createRequest("get", base, "/user/refresh", null, null, { accessToken: token });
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
