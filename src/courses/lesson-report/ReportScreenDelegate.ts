import { observable, observableRef, runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { postWebForm } from "@/core/request/postWebForm";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { OTHER_REASON, type ReportReason } from "./getReportReasons";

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
  @observable accessor sending: "now" | "failed" | undefined;

  constructor(
    readonly items: readonly ReportReason[],
    readonly lesson: ReportedLesson,
  ) {
    super();
  }
}

/** Sends what is wrong with a lesson to the course's authors. */
export class ReportScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableReportScreen,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissLightBox">,
    private readonly dialogDelegate: Pick<DialogDelegate, "showCustomDialog">,
  ) {}

  readonly select = (index: number, isSelected: boolean): void =>
    runInAction(() => {
      const others = this.observableScreen.selectedArr.filter((other) => other !== index);
      this.observableScreen.selectedArr = isSelected ? others : [...others, index];
    });

  readonly setText = (text: string): void =>
    runInAction(() => {
      this.observableScreen.text = text;
    });

  /** A report that could not be sent stays open, to be sent again. */
  readonly report = async (): Promise<void> => {
    if (this.observableScreen.sending === "now") return;
    this.setSending("now");
    try {
      await postWebForm(get("linkGoogleFormReportLesson"), this.getFields());
      this.navigatorDelegate.dismissLightBox(this.showThanks);
    } catch (failure) {
      reportFailure(failure, "Lesson report");
      this.setSending("failed");
    }
  };

  readonly closeReport = (): void => this.navigatorDelegate.dismissLightBox();

  private readonly showThanks = (): void =>
    this.dialogDelegate.showCustomDialog({
      icon: Images.CHECKED_ICON,
      message: strings.reported,
      noCloseButtonTop: true,
      closeOnTouchOutside: true,
      buttonList: [
        { text: strings.okGotIt, type: "save", onPress: () => this.navigatorDelegate.dismissLightBox() },
      ],
    });

  private getFields(): [name: string, value: string][] {
    const { items, selectedArr, text, lesson } = this.observableScreen;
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
        const { key, value } = items[index] ?? {};
        if (!key || !value) return [];
        const own: [string, string] = ["entry.1151619270.other_option_response", text];
        return [[key, value], ...(value === OTHER_REASON ? [own] : [])];
      }),
    ];
  }

  private setSending(sending: ObservableReportScreen["sending"]): void {
    runInAction(() => {
      this.observableScreen.sending = sending;
    });
  }
}
