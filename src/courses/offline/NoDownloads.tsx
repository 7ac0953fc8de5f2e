/*
 * Picks one of three states for a place without downloads: an invitation to choose a lesson when
 * online, a loading state during a connection check, or an offline message with a retry.
 */
import { strings } from "@/core/strings/strings";
import { StateView } from "@/ui-framework/controls/StateView";
import { useConnectionCheck } from "@/ui-framework/controls/useConnectionCheck";
import { courseStrings } from "../courseStrings";
import type { OfflineProps } from "./OfflineProps";

/** Stands where downloaded lessons would. */
export function NoDownloads({ isOffline, onTranslate, onCheckConnection, onChooseLesson }: OfflineProps) {
  const { noDownloads, nothingDownloaded, chooseLesson } = courseStrings;
  // The hook runs before the early return, since React needs the same hooks on every render even
  // when `isOffline` changes.
  const { isChecking, check } = useConnectionCheck(onCheckConnection);
  if (!isOffline)
    return (
      <StateView kind="empty" text={nothingDownloaded} actionText={chooseLesson} onAction={onChooseLesson} />
    );
  return isChecking ? (
    <StateView kind="loading" />
  ) : (
    <StateView
      kind="offline"
      text={noDownloads}
      wayOut={onTranslate && { text: strings.Translate, onPress: onTranslate }}
      onAction={check}
    />
  );
}
