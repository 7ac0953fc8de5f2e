import type { DownloadOptions } from "./types";

/** Downloads with progress where the platform has only `fetch`. */
export async function* fetchParts(url: string, { headers, onProgress, signal }: DownloadOptions = {}) {
  const response = await fetch(url, { headers, signal });
  if (!response.ok) throw new Error(`The download failed with status ${response.status}.`);
  // The length tells of the packed bytes when the answer is packed, and would not fit what arrives.
  const length = response.headers.has("content-encoding")
    ? 0
    : Number(response.headers.get("content-length"));
  let written = 0;
  const reader = response.body?.getReader();
  for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
    written += part.value.length;
    onProgress?.(written, length || undefined);
    yield part.value;
  }
}
