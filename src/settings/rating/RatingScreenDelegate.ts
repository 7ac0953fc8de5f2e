/*
 * Runs the rating question from the first star to the last button. The view calls the delegate,
 * which writes the observable model, and the model's state decides what is drawn. A good rating
 * leads to the store and perhaps to coins, a lower one to a text that is sent as feedback. Each
 * way out records either that the app was rated or when and how the question ended, then goes on
 * with what the caller had in mind.
 */
import { computed, observable, runInAction } from "mobx";
import { Platform } from "@/core/config/Platform";
import { get } from "@/core/config/remoteSettings";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openLink } from "@/ui-framework/links/openLink";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { askBeforeLosing } from "../contact/askBeforeLosing";
import { ReportBugDelegate } from "../contact/ReportBugDelegate";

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
    // Ratings start at 1 and the array at 0, so 5 reads index 4. NOT_RATED reads index -2, which
    // is undefined, and gives "none".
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

/**
 * Public methods are arrow fields, so the view can take them off the delegate and pass them as
 * handlers without losing this.
 */
export class RatingScreenDelegate {
  private readonly reportBugDelegate: ReportBugDelegate;

  constructor(private readonly screen: OpenScreen<{ onBack?(): void }, ObservableRatingScreen>) {
    this.reportBugDelegate = new ReportBugDelegate(screen.rootStore.userStore);
  }

  rate = (point: number): void =>
    runInAction(() => {
      this.screen.observableScreen.ratePoint = point;
    });

  /**
   * With GOOD at 4, ratings of 4 and 5 go to REVIEW, while 1 to 3 go to FEEDBACK.
   */
  next = (): void => {
    const { ratePoint, canNext } = this.screen.observableScreen;
    if (!canNext) return;
    this.show(ratePoint >= GOOD ? RatingStep.REVIEW : RatingStep.FEEDBACK);
  };

  /** A review brings coins once. They come with the way back from the store. */
  openRatingStore = async (): Promise<void> => {
    const { dialogDelegate, navigatorDelegate } = this.screen;
    try {
      // When the link can't be opened, nothing is recorded and the screen stays, so the learner
      // can try again.
      await openLink(get(Platform.isIos ? "update_url_ios" : "update_url_android"));
    } catch {
      dialogDelegate.showFailedDialog({ error: { message: strings.Something_went_wrong_please } });
      return;
    }
    // This has to be read before rememberRated, which sets ratedApp and turns the getter to false.
    // Read afterwards, it would never let the coins be offered.
    const { bringsCoins } = this;
    this.rememberRated();
    navigatorDelegate.dismissScreen();
    if (!bringsCoins) {
      this.goOn();
      return;
    }
    // goOn waits for the light box to close, so what the question interrupted does not start on
    // top of the coins.
    navigatorDelegate.showLightBox(ScreenName.GIFT_LIGHT_BOX_SCREEN, {
      coinActivity: CoinActivity.RATE_APP,
      title: strings.weRespectAllResponds,
      description: strings.yourReviewDesc,
      onClose: this.goOn,
    });
  };

  get bringsCoins(): boolean {
    return !this.screen.rootStore.globalVarStore.ratedApp;
  }

  onChangeText = (text: string): void =>
    runInAction(() => {
      this.screen.observableScreen.text = text;
    });

  sendForm = async (): Promise<void> => {
    const { text, ratePoint, isSending } = this.screen.observableScreen;
    // The button is disabled for blank text too, but the check here also holds for a second call
    // while the first is still waiting.
    if (!text.trim() || isSending) return;
    this.setSending(true);
    // A rating of 2 with the text " More tea " becomes "Rating 2 of 5", an empty line and "More
    // tea".
    const description = `Rating ${ratePoint} of 5\n\n${text.trim()}`;
    try {
      await this.reportBugDelegate.reportBug({ status: ContactUsFormType.FEEDBACK, description });
    } catch {
      // Without this reset the check at the top would turn away each further attempt.
      this.setSending(false);
      showSnackBar({ text: strings.Something_went_wrong_please });
      return;
    }
    this.show(RatingStep.THANKS);
  };

  /** What was written is not thrown away without a question. */
  leave = (): void => {
    // Only text on the FEEDBACK step can be lost. On THANKS the text is still in the model but has
    // been sent, so no question is asked.
    const { state, text } = this.screen.observableScreen;
    if (state === RatingStep.FEEDBACK && text.trim()) askBeforeLosing(this.screen.dialogDelegate, this.close);
    else this.close();
  };

  /**
   * The step has to be read for the wait: RATE gives "type1", REVIEW "type2", and both FEEDBACK
   * and THANKS "type3", whether or not something was sent. onBack comes last, after the screen is
   * dismissed.
   */
  close = (): void => {
    const { state } = this.screen.observableScreen;
    if (state === RatingStep.RATE) this.rememberAsked("notRated");
    else this.rememberAsked(state === RatingStep.REVIEW ? "notReviewed" : "criticised");
    this.screen.navigatorDelegate.dismissScreen();
    this.goOn();
  };

  /**
   * An arrow field because it is also handed over as onClose. A caller without onBack simply gets
   * nothing.
   */
  private readonly goOn = (): void => this.screen.passedProps.onBack?.();

  private show(state: RatingStep): void {
    runInAction(() => {
      this.screen.observableScreen.state = state;
    });
  }

  private setSending(isSending: boolean): void {
    runInAction(() => {
      this.screen.observableScreen.isSending = isSending;
    });
  }

  /**
   * The store changes at once, so bringsCoins is false from here on. The write to storage is not
   * waited for.
   */
  private rememberRated(): void {
    this.screen.rootStore.globalVarStore.ratedApp = true;
    void KeyValueStorage.saveString(KeyStorage.RATED_APP, "true");
  }

  /**
   * One time string goes to both the store and storage, so the two agree exactly.
   */
  private rememberAsked(answer: keyof typeof waits): void {
    const [time, type] = [new Date().toISOString(), waits[answer]];
    Object.assign(this.screen.rootStore.globalVarStore, { ratingTime: time, ratingType: type });
    void KeyValueStorage.saveString(KeyStorage.RATING_TIME, time);
    void KeyValueStorage.saveString(KeyStorage.RATING_APP_SHOW_TYPE, type);
  }
}
