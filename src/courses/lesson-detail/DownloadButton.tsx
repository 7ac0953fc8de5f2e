/*
 * Shows the state of a lesson's download as a ring, a delete button or a download button, chosen
 * from the props alone.
 */
import { formatString } from "@/core/strings/formatString";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { paint } from "@/ui-framework/styles/paint";
import { lessonStrings } from "../lessonStrings";

interface Props {
  /** The lesson's. */
  name: string;
  isDownloaded: boolean;
  /** In percent, while it is being downloaded. */
  progress?: number;
  onDownload?(): void;
  onDelete?(): void;
}

/** Brings a lesson to the device, or takes it off. */
export function DownloadButton({ name, isDownloaded, progress, onDownload, onDelete }: Props) {
  // Compared with undefined because 0 is a real progress: a download that has just begun shows an
  // empty ring instead of the button.
  if (progress !== undefined)
    return (
      <CircularProgress
        size={32}
        strokeWidth={3}
        fillValue={progress}
        bgColor={paint.accent}
        label={formatString(lessonStrings.downloading, name)}
      />
    );
  const [icon, label, onPress] = isDownloaded
    ? (["trash-2", lessonStrings.deleteDownload, onDelete] as const)
    : (["download", lessonStrings.download, onDownload] as const);
  // The handler belongs to the present state, so a downloaded lesson without onDelete draws
  // nothing, even if onDownload is given.
  if (!onPress) return null;
  return <IconButton icon={icon} label={formatString(label, name)} onPress={onPress} />;
}
