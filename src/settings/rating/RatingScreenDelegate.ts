import { computed, observable, runInAction } from "mobx";
import { Platform } from "@/core/config/Platform";
import { get } from "@/core/config/remoteSettings";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { ObservableGlobalVarStore } from "@/core/store/ObservableGlobalVarStore";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { openLink } from "@/ui-framework/links/openLink";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { askBeforeLosing } from "../contact/askBeforeLosing";
import type { ReportBugDelegate } from "../contact/ReportBugDelegate";

export enum RatingStep {
  RATE,
  REVIEW,
  FEEDBACK,
  THANKS,
}

const NOT_RATED = -1;

export class ObservableRatingScreen extends ObservableScreen {
  /** 1 to 5. */
  @observable accessor ratePoint = NOT_RATED;
  @observable accessor state = RatingStep.RATE;
  @observable accessor text = "";
  @observable accessor isSending = false;

  constructor(
    /** What the learner had done when asked. */
    readonly momentFrom?: string,
  ) {
    super();
  }

  get pointDesc(): string {
    const { IDontLikeIt, ItNeedsToImprove, ItsAverage, IReallyLikeIt, ILoveIt } = strings;
    const texts = [IDontLikeIt, ItNeedsToImprove, ItsAverage, IReallyLikeIt, ILoveIt];
    return texts[this.ratePoint - 1] ?? "none";
  }

  @computed get canNext(): boolean {
    return this.ratePoint !== NOT_RATED;
  }
}

/** Who likes the app this much is asked to say so in the store. */
const GOOD = 4;

/** How soon the learner may be asked again: the app knows three waits. */
const waits = { notRated: "type1", notReviewed: "type2", criticised: "type3" } as const;

export class RatingScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableRatingScreen,
    private readonly globalVarStore: ObservableGlobalVarStore,
    private readonly reportBugDelegate: Pick<ReportBugDelegate, "reportBug">,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onBack: () => void = () => {},
  ) {}

  rate = (point: number): void =>
    runInAction(() => {
      this.observableScreen.ratePoint = point;
    });

  next = (): void => {
    const { ratePoint, canNext } = this.observableScreen;
    if (!canNext) return;
    this.show(ratePoint >= GOOD ? RatingStep.REVIEW : RatingStep.FEEDBACK);
  };

  /** A review brings coins once. They come with the way back from the store. */
  openRatingStore = (): void => {
    openLink(get(Platform.isIos ? "update_url_ios" : "update_url_android")).then(
      () => {
        const { bringsCoins } = this;
        this.rememberRated();
        this.navigatorDelegate.dismissScreen();
        if (!bringsCoins) {
          this.onBack();
          return;
        }
        const { yourReviewDesc, weRespectAllResponds } = strings;
        this.dialogDelegate.showGiftLightBox(
          CoinActivity.RATE_APP,
          weRespectAllResponds,
          yourReviewDesc,
          this.onBack,
        );
      },
      () => this.dialogDelegate.showFailedDialog({ error: { message: strings.Something_went_wrong_please } }),
    );
  };

  get bringsCoins(): boolean {
    return !this.globalVarStore.ratedApp;
  }

  onChangeText = (text: string): void =>
    runInAction(() => {
      this.observableScreen.text = text;
    });

  sendForm = async (): Promise<void> => {
    const { text, ratePoint, isSending } = this.observableScreen;
    if (!text.trim() || isSending) return;
    this.setSending(true);
    const description = `Rating ${ratePoint} of 5\n\n${text.trim()}`;
    try {
      await this.reportBugDelegate.reportBug("", description, "", ContactUsFormType.FEEDBACK);
    } catch {
      this.setSending(false);
      showSnackBar({ text: strings.Something_went_wrong_please });
      return;
    }
    this.show(RatingStep.THANKS);
  };

  /** What was written is not thrown away without a question. */
  leave = (): void => {
    const { state, text } = this.observableScreen;
    if (state === RatingStep.FEEDBACK && text.trim()) askBeforeLosing(this.dialogDelegate, this.close);
    else this.close();
  };

  close = (): void => {
    const { state } = this.observableScreen;
    if (state === RatingStep.RATE) this.rememberAsked("notRated");
    else this.rememberAsked(state === RatingStep.REVIEW ? "notReviewed" : "criticised");
    this.navigatorDelegate.dismissScreen();
    this.onBack();
  };

  private show(state: RatingStep): void {
    runInAction(() => {
      this.observableScreen.state = state;
    });
  }

  private setSending(isSending: boolean): void {
    runInAction(() => {
      this.observableScreen.isSending = isSending;
    });
  }

  private rememberRated(): void {
    this.globalVarStore.ratedApp = true;
    void KeyValueStorage.saveString(KeyStorage.RATED_APP, "true");
  }

  private rememberAsked(answer: keyof typeof waits): void {
    const [time, type] = [new Date().toISOString(), waits[answer]];
    this.globalVarStore.ratingTime = time;
    this.globalVarStore.ratingType = type;
    void KeyValueStorage.saveString(KeyStorage.RATING_TIME, time);
    void KeyValueStorage.saveString(KeyStorage.RATING_APP_SHOW_TYPE, type);
  }
}
