import { env } from "@/core/config/env";
import { get } from "@/core/config/remoteSettings";
import { httpClient } from "@/core/request/httpClient";

interface Duration {
  seconds: number;
  /** The same as a clock shows it. */
  timestamp: string;
}

/** What the video host tells of a video. */
interface YoutubeMeta extends Partial<Duration> {
  title?: string;
  thumbnail_url?: string;
}

interface Failed {
  error: true;
}

async function fetchJson<Data>(address: string, query: Record<string, string>): Promise<Data> {
  const fields = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const { data } = await httpClient.request<Data>({ method: "get", url: `${address}?${fields.join("&")}` });
  return data;
}

function getSearchServer(): string | undefined {
  const servers = get("domainSearchYt");
  return servers[get("randomGetServer") ? Math.floor(Math.random() * servers.length) : 0];
}

/** How long a video is, which only the search for its title tells. Never rejects. */
async function getSecondsYtByTitle(title: string, videoId: string): Promise<Duration | Failed> {
  try {
    const hits = await fetchJson<(Duration & { videoId: string })[]>(`${getSearchServer()}/prod/search-yt`, {
      query: title,
    });
    const hit = hits.find((entry) => entry.videoId === videoId);
    return hit ? { seconds: hit.seconds, timestamp: hit.timestamp } : { error: true };
  } catch {
    return { error: true };
  }
}

/** Never rejects. A duration that can't be found is left out. */
export async function getYoutubeMeta(
  videoId: string,
  hasDuration = false,
): Promise<YoutubeMeta & Partial<Failed>> {
  try {
    const url = `https://www.youtube.com/watch?v=${encodeURIComponent(videoId)}`;
    const meta = await fetchJson<YoutubeMeta>(`${env.OUTSIDE_URL}/oembed`, { url, format: "json" });
    if (typeof meta !== "object" || meta === null) return { error: true };
    if (!hasDuration || !meta.title) return meta;
    const duration = await getSecondsYtByTitle(meta.title, videoId);
    return "error" in duration ? meta : { ...meta, ...duration };
  } catch {
    return { error: true };
  }
}
