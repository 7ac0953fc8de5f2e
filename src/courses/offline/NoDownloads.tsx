import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { StateView } from "@/ui-framework/controls/StateView";
import { courseStrings } from "../courseStrings";

interface Props {
  theme: Theme;
  isOffline: boolean;
  onTranslate?(): void;
}

/** Stands where downloaded lessons would. */
export function NoDownloads({ theme, isOffline, onTranslate }: Props) {
  const { noDownloads, nothingDownloaded } = courseStrings;
  return isOffline ? (
    <StateView
      theme={theme}
      kind="offline"
      text={noDownloads}
      actionText={strings.Translate}
      onAction={onTranslate}
    />
  ) : (
    <StateView theme={theme} kind="empty" text={nothingDownloaded} />
  );
}
