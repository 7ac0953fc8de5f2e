/*
 * Asks the course host for one id and takes the first row of the answer. An empty or absent `list`
 * gives undefined, while a request that rejects makes this reject too.
 */
import { get } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";

export type Collection = ConstructorParameters<typeof ObservableGoCourse>[0];

/** A collection of videos; undefined for one that is gone. */
export async function getCollection(id: string): Promise<Collection | undefined> {
  const request = createRequest("get", get("hostApiCourse"), "get-video-courses", { ids: id });
  return (await httpClient.request<{ list?: Collection[] }>(request)).data.list?.[0];
}
