import { compareVersions } from "../utils/compareVersions";
import { baseConstants } from "./baseConstants";
import { Platform } from "./Platform";
import { get } from "./remoteSettings";

/** Whether the store has a newer version than the one that runs, and whether this one must no longer be used. */
export function getNativeUpdate() {
  const isFromStore = Platform.isIos || Platform.isAndroid;
  const isBefore = (version: string) =>
    isFromStore && compareVersions(version, baseConstants.version, { zeroExtend: true }) === 1;
  const newVersion = get("newestVersion");
  const forceUpdate = isBefore(get("oldestVersion"));
  return { isCanUpdate: forceUpdate || isBefore(newVersion), forceUpdate, newVersion };
}
