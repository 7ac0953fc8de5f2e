import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { postWebForm } from "@/core/request/postWebForm";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import { sleep } from "@/core/utils/sleep";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableFeedbackCourseLightBox } from "./ObservableFeedbackCourseLightBox";

const THANKS_TIME = 2000;

/** Asks what the learner thinks of a course, and tells its authors. */
export class FeedbackCourseLightBoxScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableFeedbackCourseLightBox,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
    private readonly stores: Pick<RootStores, "userStore" | "courseStore">,
  ) {}

  readonly setValue = (answer: string): void => {
    const { keys, index, values } = this.observableScreen;
    const key = keys[index];
    if (key) runInAction(() => values.set(key, answer));
  };

  readonly nextItem = async (): Promise<void> => {
    const { observableScreen } = this;
    if (observableScreen.showResult || observableScreen.sending === "now") return;
    if (observableScreen.index < observableScreen.feedbackList.length - 1) {
      runInAction(() => {
        observableScreen.index++;
      });
      return;
    }
    this.change({ sending: "now" });
    try {
      await postWebForm(get("linkGoogleFormFeedbackCourse"), this.getFields());
    } catch (failure) {
      reportFailure(failure, "Course feedback");
      this.change({ sending: "failed" });
      return;
    }
    this.change({ showResult: true });
    await sleep(THANKS_TIME);
    this.close();
  };

  readonly close = (): void => this.navigatorDelegate.dismissScreen();

  private getFields(): [name: string, value: string | number][] {
    const { userId, email, username } = this.stores.userStore.existingCurrentUser;
    const { _id = "", title = "" } = this.stores.courseStore.courseDetail ?? {};
    return [
      ["entry.240782768", userId],
      ["entry.150913279", email],
      ["entry.17647346", username],
      ["entry.1014118291", _id],
      ["entry.320156727", title],
      ["entry.569826096_sentinel", ""],
      ...this.observableScreen.values,
    ];
  }

  private change(fields: Partial<Pick<ObservableFeedbackCourseLightBox, "sending" | "showResult">>): void {
    runInAction(() => Object.assign(this.observableScreen, fields));
  }
}
