/*
 * Builds the catalogue tab's delegate with the parts it depends on. The factory's own event bus
 * and observer are passed to the parts that need them, so these work on the same events. The model
 * is divided up: the course list goes to the new-course delegate, the lesson model to the lesson
 * delegate, and the whole to the tab's delegate. The start-up work is put together separately and
 * handed over last.
 */
import { CoinDelegate } from "@/gamification/coins/CoinDelegate";
import { LearningDayDelegate } from "@/gamification/day/LearningDayDelegate";
import { CheckUpdateDelegate } from "@/state/installation/CheckUpdateDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { LessonAllScreenFactory } from "../lesson-list/LessonAllScreenFactory";
import { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
import { DeepLinkDelegate } from "../start/DeepLinkDelegate";
import { GlobalLookupDelegate } from "../start/GlobalLookupDelegate";
import { StartUpDelegate } from "../start/StartUpDelegate";
import { CourseAllScreenDelegate } from "./CourseAllScreenDelegate";
import { NewCourseDelegate } from "./NewCourseDelegate";
import type { ObservableCourseAllScreen } from "./ObservableCourseAllScreen";

export class CourseAllScreenFactory extends ScreenFactory {
  createScreenDelegate(model: ObservableCourseAllScreen): CourseAllScreenDelegate {
    const { eventBus, observer } = this;
    const { rootStore } = this.props;
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createDialogDelegate();
    // Works on the lesson model inside the tab's model, so what this delegate changes there is
    // seen by the tab as well.
    const lessonAllScreenDelegate = new LessonAllScreenFactory(
      this.props,
      eventBus,
      observer,
    ).createScreenDelegate(model.lessonAllScreenObservable);
    return new CourseAllScreenDelegate(
      eventBus,
      observer,
      model,
      navigatorDelegate,
      dialogDelegate,
      new NewCourseDelegate(eventBus, model.newCourseList),
      lessonAllScreenDelegate,
      new CourseGameProgressDelegate(eventBus),
      rootStore,
      this.createStartUpDelegate(),
    );
  }

  private createStartUpDelegate(): StartUpDelegate {
    const { eventBus, observer } = this;
    const { rootStore } = this.props;
    const dialogDelegate = this.createDialogDelegate();
    const navigatorDelegate = this.createNavigatorDelegate();
    // The deep links, learning day and lookup share one navigator with the start-up itself. The
    // coin part needs nothing but the bus, and the update check takes only popupStore from the
    // root store.
    return new StartUpDelegate(eventBus, rootStore, {
      navigatorDelegate,
      rootScreenDelegate: this.createRootScreenDelegate(),
      deepLinkDelegate: new DeepLinkDelegate(dialogDelegate, navigatorDelegate),
      coinDelegate: new CoinDelegate(eventBus),
      learningDayDelegate: new LearningDayDelegate(
        eventBus,
        observer,
        rootStore,
        dialogDelegate,
        navigatorDelegate,
      ),
      checkUpdateDelegate: new CheckUpdateDelegate(dialogDelegate, rootStore.popupStore),
      globalLookupDelegate: new GlobalLookupDelegate(observer, eventBus, rootStore, navigatorDelegate),
    });
  }
}
