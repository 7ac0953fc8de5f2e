import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { getLanguage } from "@/core/strings/currentLanguage";
import { loadStrings, strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { sleep } from "@/core/utils/sleep";
import { DatabaseInUseError } from "@/platform/database/DatabaseInUseError";
import { isDamagedDatabase } from "@/platform/database/failures";
import { device } from "@/platform/device";
import { fonts } from "@/platform/fonts";
import { keepAwake } from "@/platform/keep-awake";
import { updates } from "@/platform/updates";
import { getSupportChatLink } from "@/state/support/ChatDelegate";
import type { UserRecord } from "@/state/user/ObservableUser";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openLink } from "@/ui-framework/links/openLink";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { type FirstScreen, SetListDelegate } from "../SetListDelegate";
import { reportLoadTime, TypeTrackTime, timer } from "./loadTimes";
import { describeStep, progressTexts } from "./progressTexts";
import { UpdateDelegate } from "./UpdateDelegate";

/** An update is offered, comes down the line, and starts the app again. */
type Stage = "starting" | "failed" | "offeringUpdate" | "updating";

/** What keeps the app from starting, where the learner can remove it. */
type Obstacle = "openInOtherTab" | "storageFull";

export class ObservablePreloadScreen extends ObservableScreen {
  @observable accessor stage: Stage = "starting";
  @observable accessor obstacle: Obstacle | undefined;
  /** The learner's database was damaged, and not all of it could be read any more. */
  @observable accessor hasLosses = false;
  @observable accessor message = "";
  /** What an error says of itself. */
  @observable accessor smallMessage = "";
  /** Of the start, or of the update that is downloaded. */
  @observable accessor percent = 0;
}

/** What must be read before the restart hides it. */
const READING_TIME = 2500;

/** Brings a learner who is signed in to the tabs, and everybody else to the welcome screen. */
export class PreloadScreenDelegate {
  private hasMetDamage = false;
  private readonly updateDelegate = new UpdateDelegate();
  private hasUpdate = Promise.resolve(false);
  private goOn = () => {};
  private readonly model: ObservablePreloadScreen;

  constructor(private readonly screen: OpenScreen<object, ObservablePreloadScreen>) {
    this.model = screen.observableScreen;
  }

  autoUpdateMessage(): void {
    timer(TypeTrackTime.timeLoadOpenApp);
    const steps = progressTexts.map((step, index) =>
      on(step[0], (payload) => {
        const error = payload && "error" in payload ? payload.error : undefined;
        const { message } = (error ?? {}) as { message?: string };
        runInAction(() => {
          if (message) this.model.smallMessage = message;
          this.model.message = describeStep(step);
          this.model.percent = 10 * Math.ceil((10 * (index + 1)) / progressTexts.length);
        });
      }),
    );
    this.screen.eventBus.subscribe(group(...steps));
    this.screen.eventBus.subscribe(
      on(ActionType.DATABASE__CONNECT_USER_DB_SUCCEEDED, ({ hasLosses }) => {
        if (hasLosses) runInAction(() => (this.model.hasLosses = true));
      }),
    );
  }

  /** Also what "Try again" does. */
  preload = (): void => {
    runInAction(() => {
      this.model.stage = "starting";
      this.model.smallMessage = "";
      this.model.obstacle = undefined;
    });
    keepAwake.activate();
    // A failure comes as the answer to one of the database's requests, which `request` does not hear.
    this.screen.eventBus.pubsub(
      createAction(ActionType.APP__INITIALIZE),
      group(
        once(ActionType.APP__INITIALIZE_SUCCEEDED, this.loadSession),
        once(ActionType.APP__ALREADY_INITIALIZED, this.loadSession),
        once(ActionType.APP__INITIALIZE_FAILED, this.fail),
        once(ActionType.DATABASE__CONNECT_SHARED_DB_FAILED, this.fail),
        once(ActionType.DATABASE__CHECK_SHARED_DB_FAILED, this.fail),
      ),
    );
  };

  installUpdate = async (): Promise<void> => {
    runInAction(() => {
      this.model.stage = "updating";
      this.model.percent = 0;
    });
    try {
      await updates.download((percent) => runInAction(() => (this.model.percent = percent)));
      runInAction(() => {
        this.model.percent = 100;
        this.model.message = strings.updateSuccessfully;
      });
      await sleep(READING_TIME);
      await updates.restart();
    } catch (failure) {
      reportFailure(failure, "Update");
      this.skipUpdate();
    }
  };

  skipUpdate = (): void => this.goOn();

  /** Hands the developers what they need to know, for the learner to send. */
  feedbackBug = (): void => {
    const { message, smallMessage } = this.model;
    const body = `${message}\n${smallMessage}\nTovi ${device.appVersion}, ${device.system} ${device.systemVersion}`;
    const query = `subject=${encodeURIComponent("Tovi")}&body=${encodeURIComponent(body)}`;
    openLink(`mailto:${config.general.supportEmail}?${query}`).catch((failure) =>
      reportFailure(failure, "Mail to support"),
    );
  };

  /** Outside the app, whose own browser may need what has failed to start. */
  chatWithUs = (): void => {
    openLink(getSupportChatLink(undefined)).catch((failure) => reportFailure(failure, "Support chat"));
  };

  private readonly loadSession = async (): Promise<void> => {
    this.hasUpdate = this.updateDelegate.checkCodePush();
    let user: UserRecord | null;
    try {
      ({ user } = await this.screen.eventBus.request(ActionType.USER__GET_SESSION));
    } catch (caught) {
      // The welcome screen would tell a learner who is signed in that they are not.
      return this.fail(toFailure(caught));
    }
    if (user) await this.openSet(user);
    else await this.open(ScreenName.WELCOME_SCREEN);
  };

  private async openSet(user: UserRecord): Promise<void> {
    const { eventBus, rootStore } = this.screen;
    let first: FirstScreen;
    try {
      first = await new SetListDelegate(eventBus, rootStore).openLastSet(user);
    } catch (caught) {
      return this.fail(toFailure(caught));
    }
    const root = new RootScreenDelegate(rootStore.themeStore);
    if (first === "firstSettings") await this.open(ScreenName.SETTING_ONBOARDING_SCREEN);
    else if (first === "tabs") await this.delayNavigate(() => root.setRootToTabBasedScreen());
    else await this.delayNavigate(() => root.setRootToSingleScreen(ScreenName.CREATE_FIRST_SET_SCREEN));
  }

  private open(name: ScreenName.WELCOME_SCREEN | ScreenName.SETTING_ONBOARDING_SCREEN): Promise<void> {
    return this.delayNavigate(() => this.screen.navigatorDelegate.resetTo(name));
  }

  private async delayNavigate(navigate: () => void): Promise<void> {
    // The next screen is the first with texts, which would jump when their type arrives.
    await Promise.all([fonts.waitUntilLoaded(getLanguage()), loadStrings(getLanguage())]);
    reportLoadTime(TypeTrackTime.timeLoadOpenApp);
    this.goOn = () => {
      keepAwake.deactivate();
      runInAction(() => {
        this.model.percent = 100;
        this.model.message = "Welcome to Tovi!";
      });
      navigate();
    };
    if (await this.hasUpdate) runInAction(() => (this.model.stage = "offeringUpdate"));
    else this.goOn();
  }

  private readonly fail = ({ error, errorCode }: Failure): void => {
    // A database that a query has found damaged is replaced when it is next opened.
    if (isDamagedDatabase(error) && !this.hasMetDamage) {
      this.hasMetDamage = true;
      this.preload();
      return;
    }
    keepAwake.deactivate();
    // A newer version may be what lets the app start again.
    this.updateDelegate.updateSilently();
    runInAction(() => {
      this.model.stage = "failed";
      if (error instanceof DatabaseInUseError) this.model.obstacle = "openInOtherTab";
      else if (errorCode === ErrorCode.GENERAL__STORAGE_FULL) this.model.obstacle = "storageFull";
    });
  };
}
