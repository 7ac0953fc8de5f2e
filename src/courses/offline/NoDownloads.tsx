import type { Theme } from "@/core/enums/Theme";
import { StateView } from "@/ui-framework/controls/StateView";
import { courseStrings } from "../courseStrings";

/** Stands where downloaded lessons would. */
export function NoDownloads({ theme, isOffline }: { theme: Theme; isOffline: boolean }) {
  const { noDownloads, nothingDownloaded } = courseStrings;
  return isOffline ? (
    <StateView theme={theme} kind="offline" text={noDownloads} />
  ) : (
    <StateView theme={theme} kind="empty" text={nothingDownloaded} />
  );
}
