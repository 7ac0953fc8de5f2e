/*
 * Assembles the lesson screen of a unit for defineScreen from a model, a delegate, a top bar, a
 * view and two hooks. The helpers handed to the delegate are made from the same event bus and root
 * store that it receives itself, so they work on shared state.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { cacheAudioFile } from "@/state/speech/cacheAudioFile";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { VideoDetailDelegate } from "@/video/catalogue/VideoDetailDelegate";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import { createLessonDownloadDelegate } from "../downloads/createLessonDownloadDelegate";
import { LessonDetailDelegate } from "../info/LessonDetailDelegate";
import { LessonDetailScreen } from "./LessonDetailScreen";
import { LessonDetailScreenDelegate } from "./LessonDetailScreenDelegate";
import { ObservableLessonDetailScreen } from "./ObservableLessonDetailScreen";

export const LessonDetailScreenContainer = defineScreen({
  name: ScreenName.LESSON_DETAIL_SCREEN,
  topBarID: "LESSON_DETAIL_SCREEN_TOP_BAR",
  model: () => new ObservableLessonDetailScreen(),
  // The helpers are created inside the callback and not at module level, because they need the
  // bus, stores and dialogs of the screen being opened.
  delegate: ({
    props,
    passedProps,
    eventBus,
    navigatorDelegate,
    observableScreen,
    dialogDelegate,
    rootStore,
  }) => {
    // The arguments go by position, so their order matters as much as their values.
    return new LessonDetailScreenDelegate(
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
    // Handing over leave without a wrapper works because it is an arrow function property and
    // stays bound to its delegate.
    const back = createBackButton(screenDelegate.leave, "LESSON_DETAIL_SCREEN_BACK_BTN");
    return new ObservableTitleTopBar({ title: passedProps.name, left: back });
  },
  view: LessonDetailScreen,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  // Leaves through the delegate, which decides between closing this screen and going back to the
  // tabs.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
});
