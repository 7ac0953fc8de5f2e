/*
 * Asks the learner whether to download the general dictionary, and reports by snack bar how a
 * download goes. The prompt is skipped when the dictionary is there, on its way, or was declined.
 * Accepting starts the download and passes its promise to `follow`, which can also be called for
 * other dictionaries. A download that fails or stalls is remembered by its id until a success
 * event arrives on the event bus.
 */
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { DownloadDelegate } from "../offline/downloads/DownloadDelegate";
import { offlineStrings } from "../offline/offlineStrings";

/**
 * Any stored value under this key, not just "true", keeps the prompt away.
 */
const SKIPPED_KEY = "skipDownloadDictionary";
/** In milliseconds. */
const NOTICE_TIME = 5000;

/** Offers the dictionary for use without a connection, and tells when it is there. */
export class DictionaryPromptDelegate {
  private readonly downloads: DownloadDelegate;
  /** Failed downloads. */
  private readonly waiting = new Set<string>();

  constructor(private readonly screen: ScreenTools) {
    this.downloads = new DownloadDelegate(screen.eventBus, screen.rootStore.downloadStore);
  }

  /** `onDone` runs once the learner may type. */
  readonly showDownloadDictionaryPrompt = async (onDone: () => void): Promise<void> => {
    if (!(await this.checkShowPopDownload())) {
      onDone();
      return;
    }
    // What runs when the dialog has gone: one dialog must leave before the next one opens.
    let next = onDone;
    // Sets what comes next before dismissing, since `onClose` reads `next` when the dialog goes.
    // Without an argument, or when the dialog closes without a button, that is `onDone`.
    const close = (then = onDone) => {
      next = then;
      this.screen.dialogDelegate.dismiss();
    };
    this.screen.dialogDelegate.showCustomDialog({
      title: strings.downloadDicTitle,
      message: strings.downloadDicDesc,
      icon: Images.SMALL_SMILE,
      verticalBtn: true,
      isDicDownload: true,
      showCloseButton: true,
      onClose: () => next(),
      buttonList: [
        {
          testID: "CLOSE_DIALOG_BTN",
          text: strings.Download,
          type: "save",
          onPress: () => close(this.downLoadDictionary),
        },
        {
          testID: "OKAY_BTN",
          text: strings.Remind_me_later,
          type: "text",
          // `onDone` is handed on to the second dialog and runs when that one closes.
          onPress: () => close(() => this.showRemindLateDictionary(onDone)),
        },
        {
          testID: "CANCEL_BTN",
          text: strings.Skip,
          type: "text",
          onPress: () => {
            // Not awaited, so the dialog leaves without waiting for storage.
            void KeyValueStorage.saveString(SKIPPED_KEY, "true");
            close();
          },
        },
      ],
    });
  };

  readonly downLoadDictionary = (): void =>
    this.follow(baseConstants.generalDicId, this.downloads.downLoadDictionary());

  /** Tells how the download of a dictionary fares that has just begun, also when the screen has closed since. */
  readonly follow = (id: string, ended: Promise<void>): void => {
    if (this.isOnline) this.showNotice(offlineStrings.downloading);
    void ended.then(() => {
      // The outcome is read from the download's record, because the promise carries no result. If
      // there is no record, the status is undefined and nothing is shown.
      const { status } = this.downloads.getDownloadInfoById(id)?.download ?? {};
      if (status === DownloadStatusType.Downloaded) this.showNotice(offlineStrings.downloaded);
      // Past this line the download has failed or is still unfinished. Both cases wait for the
      // success event; the connection decides just the wording.
      if (status !== DownloadStatusType.Error && status !== DownloadStatusType.Downloading) return;
      this.showNotice(this.isOnline ? offlineStrings.downloadFailed : offlineStrings.downloadWaits);
      this.awaitResumed(id);
    });
  };

  private get isOnline(): boolean {
    // An unknown state counts as online; only an explicit false means offline.
    return this.screen.rootStore.networkStore.isConnected !== false;
  }

  private showRemindLateDictionary(onClose: () => void): void {
    this.screen.dialogDelegate.showCustomDialog({
      message: strings.RemindLateDesc,
      messageBold: strings.RemindLateDescBold,
      icon: Images.BIG_SMILE,
      onClose,
      buttonList: [
        {
          testID: "CLOSE_DIALOG_BTN",
          text: strings.okGotIt,
          type: "save",
          onPress: () => this.screen.dialogDelegate.dismiss(),
        },
      ],
    });
  }

  private async checkShowPopDownload(): Promise<boolean> {
    // Tested first, so storage isn't read when there is nothing to offer.
    if (this.downloads.isGenDownloadedOrDownloading) return false;
    // A device that cannot tell is not asked each time.
    const skipped = await KeyValueStorage.getString(SKIPPED_KEY).catch(() => "true");
    return skipped === undefined;
  }

  /** It goes on by itself when the connection is back. */
  private awaitResumed(id: string): void {
    // A second failure of the same id during the wait adds no further subscription.
    if (this.waiting.has(id)) return;
    this.waiting.add(id);
    this.screen.eventBus.subscribe(
      on(ActionType.DOWNLOAD__GENERAL_DOWNLOAD_SUCCEEDED, ({ downloadData }) => {
        // The event comes for other dictionaries too, hence the comparison of ids. `delete`
        // returns true just once per wait, so one wait gives at most one notice.
        if (downloadData._id === id && this.waiting.delete(id)) this.showNotice(offlineStrings.downloaded);
      }),
    );
  }

  private showNotice(text: string): void {
    showSnackBar({
      text,
      actionText: offlineStrings.show,
      time: NOTICE_TIME,
      onAction: () => this.screen.navigatorDelegate.push(ScreenName.OFFLINE_DICTIONARY_SCREEN),
    });
  }
}
