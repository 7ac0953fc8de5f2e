/*
 * Holds the state of a lesson report and sends it as a web form. Ticks and text change the model;
 * report then joins them with the lesson's details into form fields and posts these. The sending
 * state guards the way: it is set before the request, blocks a second one meanwhile, and turns to
 * failed when the learner may try again. Thanks are shown once the light box has been told to
 * close.
 */
import { observable, observableRef, runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { postWebForm } from "@/core/request/postWebForm";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { lessonStrings } from "../lessonStrings";

/** What the web form calls a reason of one's own. */
export const OTHER_REASON = "__other_option__";

/**
 * One choice of the list: the learner sees the text, the form receives the value under the key.
 */
interface ReportReason {
  text: string;
  /** The field of the web form, and what it takes. */
  key: string;
  value: string;
}

/** The form is read in English, whatever the learner reads. */
function getReportReasons(): ReportReason[] {
  const { wrongAnswer, wrongTranslation, badSound, badPicture, somethingElse } = lessonStrings;
  // The order counts, since a selection is stored as positions in this list.
  const reasons = [
    [wrongAnswer, "A right answer counts as wrong"],
    [wrongTranslation, "A translation is wrong"],
    [badSound, "The sound is missing or unclear"],
    [badPicture, "A picture is missing or doesn't fit"],
    [somethingElse, OTHER_REASON],
  ] as const;
  // All reasons share one field, which the form repeats for each ticked one.
  return reasons.map(([text, value]) => ({ text, key: "entry.1151619270", value }));
}

interface ReportedLesson {
  courseId: string;
  unitId: string;
  lessonId: string;
  userId: string;
  email: string;
  courseName: string;
  unitName: string;
  lessonName: string;
}

/**
 * Types the parameters of this screen wherever it is opened; it adds nothing at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_REPORT_LESSON]: ReportedLesson;
  }
}

export class ObservableReportScreen extends ObservableScreen {
  /** The positions of the ticked reasons, in the order in which they were ticked. */
  @observableRef accessor selectedArr: readonly number[] = [];
  /** Says what the reasons do not. */
  @observable accessor text = "";
  /**
   * Undefined until the first sending. After a success it stays at "now", so the closing box
   * cannot send again.
   */
  @observable accessor sending: "now" | "failed" | undefined;
  readonly items = getReportReasons();
}

/** Sends what is wrong with a lesson to the course's authors. */
export class ReportScreenDelegate {
  constructor(private readonly screen: OpenScreen<ReportedLesson, ObservableReportScreen>) {}

  readonly select = (index: number, isSelected: boolean): void =>
    runInAction(() => {
      // Builds a new array, because the reference alone is observed and a change in place would go
      // unseen. Taking the index out first also keeps it from being listed twice.
      const others = this.screen.observableScreen.selectedArr.filter((other) => other !== index);
      this.screen.observableScreen.selectedArr = isSelected ? others : [...others, index];
    });

  readonly setText = (text: string): void =>
    runInAction(() => {
      this.screen.observableScreen.text = text;
    });

  /** A report that could not be sent stays open, to be sent again. */
  readonly report = async (): Promise<void> => {
    if (this.screen.observableScreen.sending === "now") return;
    // Set before the first await, so that a second press already finds it. It also takes away the
    // message of an earlier failure.
    this.setSending("now");
    try {
      // The address and the fields are read inside the try, so a failure there also ends as
      // "failed" and not as a busy button.
      await postWebForm(get("linkGoogleFormReportLesson"), this.getFields());
      this.screen.navigatorDelegate.dismissLightBox(this.showThanks);
    } catch (failure) {
      reportFailure(failure, "Lesson report");
      this.setSending("failed");
    }
  };

  readonly closeReport = (): void => this.screen.navigatorDelegate.dismissLightBox();

  private readonly showThanks = (): void =>
    this.screen.dialogDelegate.showCustomDialog({
      icon: Images.CHECKED_ICON,
      message: strings.reported,
      hidesCloseButton: true,
      closeOnTouchOutside: true,
      buttonList: [
        {
          text: strings.okGotIt,
          type: "save",
          // The thanks are closed by the same call as the report itself.
          onPress: () => this.screen.navigatorDelegate.dismissLightBox(),
        },
      ],
    });

  /**
   * The lesson's eight fields come first, then the reasons in the order of ticking. Positions 4
   * and 0 give three pairs: the other option, the learner's text, and the wrong answer.
   */
  private getFields(): [name: string, value: string][] {
    const { observableScreen, passedProps: lesson } = this.screen;
    const { items, selectedArr, text } = observableScreen;
    return [
      ["entry.1656012508", lesson.courseId],
      ["entry.104816687", lesson.unitId],
      ["entry.546149762", lesson.lessonId],
      ["entry.1354534909", lesson.userId],
      ["entry.1308606455", lesson.email],
      ["entry.2120717265", lesson.courseName],
      ["entry.103703087", lesson.lessonName],
      ["entry.1238243202", lesson.unitName],
      ...selectedArr.flatMap((index): [string, string][] => {
        // A position without an item yields an empty object and is left out.
        const { key, value } = items[index] ?? {};
        if (!key || !value) return [];
        const own: [string, string] = ["entry.1151619270.other_option_response", text];
        return [[key, value], ...(value === OTHER_REASON ? [own] : [])];
      }),
    ];
  }

  private setSending(sending: ObservableReportScreen["sending"]): void {
    // After an await the code no longer runs inside an action, so the change needs one of its own.
    runInAction(() => {
      this.screen.observableScreen.sending = sending;
    });
  }
}
