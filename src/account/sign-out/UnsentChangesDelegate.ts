import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SyncTask } from "@/core/enums/SyncTask";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { signOutStrings } from "./signOutStrings";

/** A dialog that goes by itself must stay long enough to be read. */
const READING_TIME = 1500;

/** Comes before the question whether to log out, which must not promise that the account has what it lacks. */
export class UnsentChangesDelegate {
  constructor(private readonly screen: Pick<OpenScreen, "eventBus" | "dialogDelegate">) {}

  /** Sends what is unsent, for as long as the learner cares to wait. Answers with a warning if anything is left. */
  async sendAll(): Promise<string | undefined> {
    const isLeft = (await this.hasUnsent()) && (await this.send().then(this.hasUnsent));
    return isLeft ? signOutStrings.unsent : undefined;
  }

  showSyncingInProgressDialog({ onClose }: { onClose(): void }): void {
    const { dialogDelegate } = this.screen;
    const onPress = () => dialogDelegate.dismiss();
    dialogDelegate.show({
      testID: "SYNCING_DIALOG",
      title: strings.NOTE,
      icon: Images.EGG_MAN_DELETE,
      message: strings.SyncingInProgressDesc,
      closeOnTouchOutside: false,
      onClose,
      buttonList: [{ testID: "OKAY_BTN", text: strings.OKAY, type: "save" as const, onPress }],
    });
  }

  /** What cannot be looked up cannot be promised. */
  private readonly hasUnsent = (): Promise<boolean> =>
    this.screen.eventBus.request(ActionType.SYNC__CHECK_UNSENT).then(
      ({ hasUnsent }) => hasUnsent,
      () => true,
    );

  /** Ends when the dialog has gone: with the round, or by the learner's hand. */
  private send(): Promise<void> {
    const { dialogDelegate, eventBus } = this.screen;
    return new Promise((resolve) => {
      const readAt = Date.now() + READING_TIME;
      let timer: ReturnType<typeof setTimeout> | undefined;
      const close = () => {
        timer = setTimeout(() => dialogDelegate.dismiss(resolve), readAt - Date.now());
      };
      const unsubscribe = eventBus.subscribe(
        group(once(ActionType.SYNC__SYNC_COMPLETED, close), once(ActionType.SYNC__STOP, close)),
      );
      this.showSyncingInProgressDialog({
        onClose: () => {
          unsubscribe();
          clearTimeout(timer);
          resolve();
        },
      });
      for (const syncTask of Object.values(SyncTask))
        eventBus.publish(createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask }));
    });
  }
}
