import { observable } from "mobx";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { GetLinkYt } from "@/ui-framework/root/getLinkYt";
import { findSource } from "../links/findSource";

const nothing = { downloadList: observable.map() };

/** The address of a video's file. Empty for those that only their host may show. */
export async function findVideoFile(video: VideoRecord, getLinkYt: GetLinkYt): Promise<string> {
  const source = await findSource(video, nothing, getLinkYt);
  // Streams come in thousands of parts.
  return source && "uri" in source && !/\.m3u8(\?|$)/i.test(source.uri) ? source.uri : "";
}
