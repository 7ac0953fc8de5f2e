import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { TranslateGlobalDelegate } from "./TranslateGlobalDelegate";

/** Says what the courses of a list are about, to beginners in their own language. */
export class CourseDescriptions {
  private readonly translator: TranslateGlobalDelegate;

  constructor(
    private readonly screen: Pick<ScreenTools, "eventBus" | "observer" | "rootStore">,
    getCourses: () => readonly ObservableNewCourse[],
  ) {
    this.translator = new TranslateGlobalDelegate(screen);
    screen.observer.reaction(
      () => (this.isBeginner ? getCourses().map(({ description = "" }) => description) : []),
      this.translator.translateDef,
    );
  }

  /** In English until the translation is there. */
  readonly getDescription = ({ description = "" }: ObservableNewCourse): string =>
    (this.isBeginner && this.translator.getTransTextCache(description)) || description;

  private get isBeginner(): boolean {
    return Number(this.screen.rootStore.userStore.settings.level) <= 1;
  }
}
