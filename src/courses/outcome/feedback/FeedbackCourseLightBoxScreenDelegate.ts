/*
 * Keeps the state of the course feedback and takes the learner from the first question to the sent
 * form. Answers are filed under the form field of the question in view, and they leave together,
 * after the last question. The sending state and the result flag also serve as a lock that keeps
 * the form from being posted twice.
 */
import { observable, runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { postWebForm } from "@/core/request/postWebForm";
import { reportFailure } from "@/core/utils/reportFailure";
import { sleep } from "@/core/utils/sleep";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FeedbackQuestion } from "./getFeedbackQuestions";

export class ObservableFeedbackCourseLightBox extends ObservableScreen {
  /** The position of the question in view. */
  @observable accessor index = 0;
  /** The answers by form field, in the order in which they were first given. */
  readonly values = observable.map<string, string>();
  /** Under way; or it didn't arrive, and all answers wait for another try. */
  @observable accessor sending: "no" | "now" | "failed" = "no";
  /** The learner is thanked. */
  @observable accessor showResult = false;

  /**
   * Both lists run in parallel: keys[1] is the form field for feedbackList[1].
   */
  constructor(
    readonly feedbackList: readonly FeedbackQuestion[],
    readonly keys: readonly string[],
  ) {
    super();
  }
}

/**
 * In milliseconds, so the thanks stay for two seconds before the light box closes.
 */
const THANKS_TIME = 2000;

/** Asks what the learner thinks of a course, and tells its authors. */
export class FeedbackCourseLightBoxScreenDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableFeedbackCourseLightBox>) {}

  /**
   * An arrow function, because the view passes it on as a bare callback and a method would lose
   * its "this" there.
   */
  readonly setValue = (answer: string): void => {
    const { keys, index, values } = this.screen.observableScreen;
    const key = keys[index];
    // A changed answer overwrites the old one but keeps its place in the map.
    if (key) runInAction(() => values.set(key, answer));
  };

  readonly nextItem = async (): Promise<void> => {
    const { observableScreen } = this.screen;
    // "failed" gets past this check, which is what makes another try possible.
    if (observableScreen.showResult || observableScreen.sending === "now") return;
    if (observableScreen.index < observableScreen.feedbackList.length - 1) {
      runInAction(() => {
        observableScreen.index++;
      });
      return;
    }
    // Set before the first await, so a second press in the meantime already finds it.
    this.change({ sending: "now" });
    try {
      await postWebForm(get("linkGoogleFormFeedbackCourse"), this.getFields());
    } catch (failure) {
      reportFailure(failure, "Course feedback");
      this.change({ sending: "failed" });
      return;
    }
    // Sending stays "now" here, so the check above holds during the thanks too.
    this.change({ showResult: true });
    await sleep(THANKS_TIME);
    this.close();
  };

  readonly close = (): void => this.screen.navigatorDelegate.dismissScreen();

  private getFields(): [name: string, value: string | number][] {
    const { userId, email, username } = this.screen.rootStore.userStore.existingCurrentUser;
    const { _id = "", title = "" } = this.screen.rootStore.courseStore.courseDetail ?? {};
    // Spreading the map adds one [field, answer] pair for each answered question. One left open
    // adds no pair.
    return [
      ["entry.240782768", userId],
      ["entry.150913279", email],
      ["entry.17647346", username],
      ["entry.1014118291", _id],
      ["entry.320156727", title],
      ["entry.569826096_sentinel", ""],
      ...this.screen.observableScreen.values,
    ];
  }

  private change(fields: Partial<Pick<ObservableFeedbackCourseLightBox, "sending" | "showResult">>): void {
    runInAction(() => Object.assign(this.screen.observableScreen, fields));
  }
}
