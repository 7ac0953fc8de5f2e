import { createRequest } from "@/core/request/createRequest";
import { errorConverter } from "@/core/request/ErrorConverter";
import { httpClient } from "@/core/request/httpClient";
import { CodedError } from "@/core/utils/CodedError";

const TIME_LIMIT = 40_000;

interface StoredFile {
  /** The file's name in the store. Of two files with one name, the later takes the earlier's place. */
  key: string;
  type: string;
  keyUpload: "getSignUrl" | "certify";
  bytes: Uint8Array<ArrayBuffer>;
}

/** Puts a file where everybody can read it, and gives its address. */
export async function uploadToStore(
  base: string,
  accessToken: string | null,
  { bytes, ...body }: StoredFile,
): Promise<string> {
  const request = createRequest("post", base, "/get-sign-url", { body, credentials: { accessToken } });
  const { data } = await httpClient.request<{ url: string }>({ ...request, timeout: TIME_LIMIT });
  const headers = {
    "x-amz-acl": "public-read",
    ...(body.keyUpload === "certify" && { "Content-Type": body.type }),
  };
  try {
    await httpClient.request({ method: "put", url: data.url, data: bytes, headers, timeout: TIME_LIMIT });
  } catch (cause) {
    if (body.keyUpload === "certify") throw cause;
    // The code stays, so that the learner is still told when the network is to blame.
    throw new CodedError(errorConverter.getErrorCode(cause), "Cant upload audio", { cause });
  }
  return data.url.split("?", 1)[0]!;
}
