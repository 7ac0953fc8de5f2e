import { DownloadType } from "@/core/enums/DownloadType";

/** Pictures and sounds: small, downloaded by the hundred, and known by their address. */
export const isMedia = (type: DownloadType): boolean =>
  type === DownloadType.IMAGE || type === DownloadType.AUDIO;
