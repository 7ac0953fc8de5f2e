/*
 * Makes one download route for each name in offlineFileNames, so a new maker gets its address
 * without a change here.
 */
import { statSync } from "node:fs";
import { fileReply } from "../http/fileReply";
import { type Routes, route } from "../http/Route";
import type { Service } from "../Service";
import { getOfflineFile, offlineFileNames } from "./offlineFiles";

export const offlineService: Service = {
  routes: Object.fromEntries(
    offlineFileNames.map((name): [string, Routes[string]] => [
      `GET /media/dic/${name}`,
      route({
        access: "anyone",
        handle: async ({ headers }) => {
          // The first request waits here while the file is made, so its size can be read only
          // afterwards.
          const path = await getOfflineFile(name);
          return fileReply(path, statSync(path), headers);
        },
      }),
    ]),
  ),
};
