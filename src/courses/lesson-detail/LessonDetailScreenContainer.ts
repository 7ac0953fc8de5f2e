import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { cacheAudioFile } from "@/state/speech/cacheAudioFile";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { VideoDetailDelegate } from "@/video/catalogue/VideoDetailDelegate";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import { createLessonDownloadDelegate } from "../downloads/createLessonDownloadDelegate";
import { LessonDetailDelegate } from "../info/LessonDetailDelegate";
import { LessonDetailScreeenDelegate } from "./LessonDetailScreeenDelegate";
import { LessonDetailScreen } from "./LessonDetailScreen";
import { LessonDetailScreenIds } from "./LessonDetailScreenIds";
import { ObservableLessonDetailScreen } from "./ObservableLessonDetailScreen";

export const LessonDetailScreenContainer = defineScreen({
  name: ScreenName.LESSON_DETAIL_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.LESSON_DETAIL_SCREEN, {
    testID: LessonDetailScreenIds.TOP_BAR,
    light: { layout: { componentBackgroundColor: getPalette(Theme.LIGHT).page } },
  }),
  model: ({ componentId }) => new ObservableLessonDetailScreen(componentId),
  delegate: ({ props, passedProps, eventBus, screenFactory, navigatorDelegate, observableScreen }) => {
    const { rootStore } = props;
    const dialogDelegate = screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
    return new LessonDetailScreeenDelegate(
      eventBus,
      observableScreen,
      passedProps,
      navigatorDelegate,
      rootStore,
      new LessonDetailDelegate(eventBus),
      new VideoDetailDelegate(eventBus, rootStore.networkStore, rootStore.downloadStore),
      new ClipBookDelegate(eventBus, rootStore.setStore, rootStore.userStore),
      dialogDelegate,
      cacheAudioFile,
      createLessonDownloadDelegate(props, dialogDelegate),
    );
  },
  topBar: ({ passedProps, screenDelegate }) => {
    const back = createBackButton(screenDelegate.leave);
    back.testID = LessonDetailScreenIds.BACK_BTN;
    return new ObservableTitleTopBar(passedProps.name, back);
  },
  view: LessonDetailScreen,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
});
