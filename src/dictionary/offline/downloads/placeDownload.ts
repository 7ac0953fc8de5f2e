import { baseConstants } from "@/core/config/baseConstants";
import { DownloadType } from "@/core/enums/DownloadType";
import { files } from "@/platform/files";
import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { isMedia } from "@/state/download/isMedia";
import { getPictureName, getSoundName } from "@/state/download/mediaFileNames";
import {
  nameDicDownloadZip,
  nameDicUnZip,
  setNameFileDownload,
  setNameVideo,
} from "@/state/download/offlineFileNames";
import { downloadFile, downloadSmallFile } from "./downloadFile";

type Item = Pick<ObservableDownloadState, "_id" | "uri" | "type">;
type Options = Parameters<typeof downloadFile>[2];

const isTable = ({ _id, type }: Pick<Item, "_id" | "type">) =>
  type === DownloadType.LOCALES_DICTIONARY && _id.startsWith("locales-");

/** Where the finished file lies in the documents folder. */
function getPath(item: Pick<Item, "_id" | "type">): string {
  const { _id, type } = item;
  if (type === DownloadType.IMAGE) return getPictureName(_id);
  if (type === DownloadType.AUDIO) return getSoundName(_id);
  // Ids come from servers, and the folder named after one is deleted with the download.
  if (!/^[\w-][\w.-]*$/.test(_id)) throw new Error(`"${_id}" cannot name a download.`);
  if (type === DownloadType.VIDEO) return setNameVideo(_id);
  if (isTable(item)) return setNameFileDownload(_id);
  return `${nameDicUnZip(_id)}/${_id === baseConstants.generalDicId ? _id : "word"}.db`;
}

/** What is put into it goes when the video's download is removed. */
export function getVideoFolder(_id: string): string {
  const path = `documents/${getPath({ _id, type: DownloadType.VIDEO })}`;
  return path.slice(0, path.lastIndexOf("/"));
}

/** Brings an item to where its readers look for it. */
export async function placeDownload(item: Item, options: Options): Promise<{ path: string; size: number }> {
  const path = getPath(item);
  const place = `documents/${path}`;
  if (isMedia(item.type)) await downloadSmallFile(item.uri, place, options);
  else if (item.type === DownloadType.VIDEO || isTable(item)) await downloadFile(item.uri, place, options);
  else {
    const archive = `documents/${nameDicDownloadZip(item._id)}`;
    await downloadFile(item.uri, archive, options);
    const { unpackDatabase } = await import("./unpackDatabase");
    try {
      const slash = place.lastIndexOf("/");
      await unpackDatabase(archive, place.slice(0, slash), place.slice(slash + 1));
    } finally {
      // A damaged archive would fail again for ever.
      await files.delete(archive);
    }
  }
  return { path: `/${path}`, size: await files.getSize(place) };
}

/** Removes an item with all that was left of unfinished downloads. */
export async function removeDownload(item: Pick<Item, "_id" | "type">): Promise<void> {
  const path = `documents/${getPath(item)}`;
  if (isMedia(item.type)) await files.delete(path);
  else if (isTable(item)) {
    await files.delete(path);
    await files.delete(`${path}.pieces`);
  } else await files.delete(path.slice(0, path.lastIndexOf("/")));
}
