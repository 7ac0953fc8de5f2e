import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { DatabaseInUseError } from "@/platform/database/DatabaseInUseError";
import { device } from "@/platform/device";
import { fonts } from "@/platform/fonts";
import { keepAwake } from "@/platform/keepAwake";
import { updates } from "@/platform/updates";
import type { UserRecord } from "@/state/user/ObservableUser";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { openLink } from "@/ui-framework/links/openLink";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import type { OpenSetDelegate } from "../OpenSetDelegate";
import { openHome } from "../openHome";
import type { ObservablePreloadScreen } from "./ObservablePreloadScreen";
import { progressTexts } from "./progressTexts";

/** What must be read before the restart hides it. */
const READING_TIME = 2500;

/** Brings a learner who is signed in to the tabs, and everybody else to the welcome screen. */
export class PreloadScreenDelegate {
  private hasUpdate = false;
  private goOn = () => {};

  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservablePreloadScreen,
    private readonly openSetDelegate: OpenSetDelegate,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  autoUpdateMessage(): void {
    const steps = progressTexts.map(([type, text], index) =>
      on(type, (payload) => {
        const error = payload && "error" in payload ? payload.error : undefined;
        const { message } = (error ?? {}) as { message?: string };
        runInAction(() => {
          if (message) this.observableScreen.smallMessage = message;
          this.observableScreen.message = text;
          this.observableScreen.percent = 10 * Math.ceil((10 * (index + 1)) / progressTexts.length);
        });
      }),
    );
    this.eventBus.subscribe(group(...steps));
  }

  /** Also what "Try again" does. */
  preload = (): void => {
    runInAction(() => {
      this.observableScreen.stage = "starting";
      this.observableScreen.smallMessage = "";
    });
    keepAwake.activate();
    void this.lookForUpdate();
    // A failure comes as the answer to one of the database's requests, which `request` does not hear.
    this.eventBus.pubsub(
      createAction(ActionType.APP__INITIALIZE),
      group(
        once(ActionType.APP__INITIALIZE_SUCCEEDED, this.readSession),
        once(ActionType.APP__ALREADY_INITIALIZED, this.readSession),
        once(ActionType.APP__INITIALIZE_FAILED, this.fail),
        once(ActionType.DATABASE__CONNECT_SHARED_DB_FAILED, this.fail),
        once(ActionType.DATABASE__CHECK_SHARED_DB_FAILED, this.fail),
      ),
    );
  };

  installUpdate = async (): Promise<void> => {
    const { observableScreen } = this;
    runInAction(() => {
      observableScreen.stage = "updating";
      observableScreen.percent = 0;
    });
    try {
      await updates.download((percent) => runInAction(() => (observableScreen.percent = percent)));
      runInAction(() => {
        observableScreen.percent = 100;
        observableScreen.message = strings.updateSuccessfully;
      });
      await new Promise((resolve) => setTimeout(resolve, READING_TIME));
      await updates.restart();
    } catch (failure) {
      reportFailure(failure, "Update");
      this.skipUpdate();
    }
  };

  skipUpdate = (): void => this.goOn();

  /** Hands the developers what they need to know, for the learner to send. */
  feedbackBug = (): void => {
    const { message, smallMessage } = this.observableScreen;
    const body = `${message}\n${smallMessage}\nTovi ${device.appVersion}, ${device.system} ${device.systemVersion}`;
    const query = `subject=${encodeURIComponent("Tovi")}&body=${encodeURIComponent(body)}`;
    openLink(`mailto:${config.general.supportEmail}?${query}`).catch((failure) =>
      reportFailure(failure, "Mail to support"),
    );
  };

  private readonly readSession = async (): Promise<void> => {
    const session = await this.eventBus.request(ActionType.USER__GET_SESSION).catch(() => undefined);
    if (session?.user) this.openSet(session.user);
    else await this.finish(() => this.navigatorDelegate.resetTo(ScreenName.WELCOME_SCREEN));
  };

  private openSet(user: UserRecord): void {
    this.openSetDelegate.openLastSet(user, {
      onOpened: (hasNoSet) => this.finish(() => openHome(this.rootScreenDelegate, hasNoSet)),
      onFailed: this.fail,
    });
  }

  /** The app starts as it is when the answer is late: nobody waits for the network. */
  private async lookForUpdate(): Promise<void> {
    // Silent updates are the client's own work, and run from the next start on.
    if (get("silent_update")) return;
    this.hasUpdate = await updates.check().catch(() => false);
  }

  private async finish(navigate: () => void): Promise<void> {
    // The next screen is the first with texts, which would jump when their type arrives.
    await fonts.waitUntilLoaded();
    this.goOn = () => {
      keepAwake.deactivate();
      runInAction(() => {
        this.observableScreen.percent = 100;
        this.observableScreen.message = "Welcome to Tovi!";
      });
      navigate();
    };
    if (this.hasUpdate) runInAction(() => (this.observableScreen.stage = "offeringUpdate"));
    else this.goOn();
  }

  private readonly fail = ({ error }: Failure): void => {
    keepAwake.deactivate();
    runInAction(() => {
      this.observableScreen.stage = "failed";
      this.observableScreen.isOpenElsewhere = error instanceof DatabaseInUseError;
    });
  };
}
