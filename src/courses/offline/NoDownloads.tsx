import { strings } from "@/core/strings/strings";
import { StateView } from "@/ui-framework/controls/StateView";
import { courseStrings } from "../courseStrings";

interface Props {
  isOffline: boolean;
  onTranslate?(): void;
}

/** Stands where downloaded lessons would. */
export function NoDownloads({ isOffline, onTranslate }: Props) {
  const { noDownloads, nothingDownloaded } = courseStrings;
  return isOffline ? (
    <StateView kind="offline" text={noDownloads} actionText={strings.Translate} onAction={onTranslate} />
  ) : (
    <StateView kind="empty" text={nothingDownloaded} />
  );
}
