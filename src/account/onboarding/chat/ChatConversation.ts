import { observable, observableRef, runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { sleep } from "@/core/utils/sleep";
import { applyDisplayLanguage } from "@/state/display-language/DisplayLanguageDelegate";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import { parseClockTime, showClockTime } from "@/state/reminders/clockTime";
import { EXIT_KEY, type Exit, getFollowUps, OTHER, opening, type ScriptMessage } from "./chatScript";
import type { SentReply } from "./QuickReplies";
import type { SlideType } from "./slides";

export type ChatLine = { _id: string } & ({ says: ScriptMessage } | { answer: string });

/** As if it were being written. */
const REPLY_DELAY = 400;

const events: Readonly<Record<string, string>> = {
  translationCode: "kest_onboarding_native_language",
  languageCode: "kest_onboarding_learning_language",
  level: "kest_onboarding_level",
  typeLearning: "kest_onboarding_type_learning",
  reminded: "kest_onboarding_reminded",
  [EXIT_KEY]: "kest_onboarding_finish",
};

const slideTypes: Readonly<Record<string, SlideType>> = { type1: "youtube", type2: "reader", type3: "game" };

/** Asks one question after the other, and collects the answers. */
export class ChatConversation {
  @observableRef accessor lines: readonly ChatLine[] = [];
  @observableRef accessor answers: OnboardingSetting = {};
  @observable accessor isTyping = false;
  /** What the app can do for this learner, shown in place of the chat. */
  @observable accessor slides: SlideType | undefined;

  constructor(private readonly onFinish: (exit: Exit, answers: OnboardingSetting) => void) {}

  /** All has been answered, but for how to go on. */
  get isComplete(): boolean {
    return this.answers.typeLearning !== undefined;
  }

  start = (): Promise<void> => this.say(opening);

  /** One question, one answer: the first of them. */
  reply = async ([reply]: readonly SentReply[]): Promise<void> => {
    if (!reply || this.isTyping) return;
    const { value, title, keyValue } = reply;
    if (keyValue === EXIT_KEY) {
      this.log(keyValue, value);
      this.onFinish(value as Exit, this.answers);
      return;
    }
    if (keyValue && value !== OTHER) this.keep(keyValue, reply);
    this.add({ answer: title });
    runInAction(() => {
      if (keyValue === "typeLearning") this.slides = slideTypes[value];
    });
    await this.say(getFollowUps(reply));
  };

  /** The slides end with a time for the daily reminder, or an empty text for none. Who goes back says neither. */
  closeSlides = (time?: string): Promise<void> => {
    const clock = parseClockTime(time ?? "");
    runInAction(() => {
      this.slides = undefined;
      if (time === "") this.answers = { ...this.answers, refusesReminder: true };
    });
    return this.reply([
      {
        messageId: "slides",
        keyValue: "reminded",
        defaultReplyValue: "reminded",
        value: time ? "type1" : "none",
        title: clock ? showClockTime(clock) : "",
        dateTimePicker: time,
      },
    ]);
  };

  private keep(key: string, { value, dateTimePicker }: SentReply): void {
    // Who wants no reminder has no time for it either.
    if (key !== "reminded" || value === "type1")
      runInAction(() => {
        this.answers = { ...this.answers, [key]: dateTimePicker || value };
      });
    const language = Object.values(DisplayLanguage).find((code) => code === value);
    if (key === "translationCode" && language) applyDisplayLanguage(language);
    this.log(key, this.answers[key]);
  }

  private log(key: string, value: unknown): void {
    const event = events[key];
    if (event) RemoteLogger.logEvent(event, { value: value === undefined ? undefined : String(value) });
  }

  private async say(messages: readonly ScriptMessage[]): Promise<void> {
    for (const says of messages) {
      this.setTyping(true);
      await sleep(REPLY_DELAY);
      this.setTyping(false);
      this.add({ says });
    }
  }

  private add(line: { says: ScriptMessage } | { answer: string }): void {
    // Nothing to show for an answer that was given elsewhere.
    if ("answer" in line && !line.answer) return;
    runInAction(() => {
      this.lines = [...this.lines, { _id: String(this.lines.length), ...line }];
    });
  }

  private setTyping(isTyping: boolean): void {
    runInAction(() => {
      this.isTyping = isTyping;
    });
  }
}
