import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DownloadDelegate } from "@/dictionary/offline/downloads/DownloadDelegate";
import { offlineStrings } from "@/dictionary/offline/offlineStrings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { GetLinkYt } from "@/ui-framework/root/getLinkYt";
import { findVideoFile } from "./findVideoFile";

/** Brings videos to the device, and takes them off it again. */
export class OfflineVideoDelegate {
  constructor(
    readonly downloads: DownloadDelegate,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
    private readonly dialogDelegate: DialogDelegate,
    private readonly getLinkYt: GetLinkYt,
  ) {}

  readonly save = async (video: VideoRecord): Promise<void> => {
    const uri = await findVideoFile(video, this.getLinkYt);
    if (uri) await this.downloads.downLoadVideo(video._id, { uri }, video);
    else showSnackBar({ text: offlineStrings.cannotSave });
  };

  /** The progress of the games with this video goes as well: it belongs to the download. */
  readonly deleteById = async (id: string): Promise<void> => {
    const userId = this.userStore.currentUser?.userId;
    await KeyValueStorage.delete([KeyStorage.CLIPBOOK_PROGRESS, userId, id].join("_"));
    await this.downloads.deleteById(id, false);
  };

  /** A download that is under way is cancelled without a question. */
  readonly askToDelete = (id: string): void => {
    const remove = () =>
      void this.deleteById(id).catch((error) => {
        reportFailure(error, "Removal of a video");
        this.dialogDelegate.showFailedDialog({ error });
      });
    if (!this.downloads.isDownloaded(id)) {
      remove();
      return;
    }
    this.dialogDelegate.confirm({
      title: strings.deleteVideoDownloadTitle,
      message: offlineStrings.removeText,
      answer: offlineStrings.removeBtn,
      isDestructive: true,
      onConfirm: remove,
    });
  };
}
