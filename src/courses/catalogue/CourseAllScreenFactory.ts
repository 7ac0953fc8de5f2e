import { CheckUpdateDelegate } from "@/account/CheckUpdateDelegate";
import { CoinDelegate } from "@/gamification/coins/CoinDelegate";
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { CourseDelegate } from "@/state/links/CourseDelegate";
import { DeepLinkDelegate } from "@/state/links/DeepLinkDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { VideoDetailDelegate } from "@/video/catalogue/VideoDetailDelegate";
import { createLessonDownloadDelegate } from "../downloads/createLessonDownloadDelegate";
import { createLessonAllScreenDelegate } from "../lesson-list/createLessonAllScreenDelegate";
import { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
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
    const dialogDelegate = this.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
    const lessonAllScreenDelegate = createLessonAllScreenDelegate(
      model.lessonAllScreenObservable,
      rootStore,
      {
        eventBus,
        observer,
        navigatorDelegate,
        dialogDelegate,
        downloads: createLessonDownloadDelegate(this.props, dialogDelegate),
      },
    );
    return new CourseAllScreenDelegate(
      eventBus,
      observer,
      model,
      navigatorDelegate,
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
    const dialogDelegate = this.createDialogDelegate(PrimaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
    const navigatorDelegate = this.createNavigatorDelegate();
    const courseDelegate = new CourseDelegate(eventBus);
    return new StartUpDelegate(eventBus, rootStore, {
      dialogDelegate,
      navigatorDelegate,
      rootScreenDelegate: this.createRootScreenDelegate(),
      deepLinkDelegate: new DeepLinkDelegate(
        dialogDelegate,
        navigatorDelegate,
        new VideoDetailDelegate(eventBus, rootStore.networkStore, rootStore.downloadStore),
        courseDelegate,
      ),
      coinDelegate: new CoinDelegate(eventBus),
      learningInfoDelegate: new LearningInfoDelegate(dialogDelegate, eventBus, rootStore),
      checkUpdateDelegate: new CheckUpdateDelegate(dialogDelegate, rootStore.popupStore),
      globalLookupDelegate: new GlobalLookupDelegate(observer, rootStore.popupLookupStore, navigatorDelegate),
    });
  }
}
