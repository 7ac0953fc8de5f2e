/*
 * Registers the collection screen and puts its parts together. The model is built from the passed
 * props, and the delegate from that model, the stores and helpers that share one event bus. The
 * two lifecycle hooks then start the loading and renew the watched marks.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { AddVideoDelegate } from "@/dictionary/videos/AddVideoDelegate";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { AddPlayListDelegate } from "../lists/AddPlayListDelegate";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import { CourseDelegate } from "./CourseDelegate";
import "./CourseDetailParams";
import { CourseDetailScreen } from "./CourseDetailScreen";
import { CourseDetailScreenDelegate } from "./CourseDetailScreenDelegate";
import { FavoriteCollectionDelegate } from "./FavoriteCollectionDelegate";
import { ObservableCourseDetailScreen } from "./ObservableCourseDetailScreen";
import { toCollection } from "./toCollection";

export const CourseDetailScreenContainer = defineScreen({
  name: ScreenName.COURSE_DETAIL_SCREEN,
  // Goes through toCollection so that the model holds a full record, with blanks for what the
  // opener left out.
  model: ({ passedProps }) => new ObservableCourseDetailScreen(toCollection(passedProps.courseMiniDetail)),
  // The same observableScreen goes to the screen's delegate and to the one for favourites, so both
  // work on one state. The video list state is created here and belongs to this screen alone.
  delegate: ({ eventBus, navigatorDelegate, observableScreen, dialogDelegate, rootStore }) => {
    const { setStore, userStore } = rootStore;
    return new CourseDetailScreenDelegate(
      observableScreen,
      setStore,
      navigatorDelegate,
      new CourseDelegate(eventBus),
      new GoVideoDelegate(eventBus, setStore, new ObservableGoVideoListState()),
      new FavoriteCollectionDelegate(
        eventBus,
        observableScreen,
        setStore,
        new AddVideoDelegate(eventBus),
        new AddPlayListDelegate(eventBus, setStore, userStore),
        dialogDelegate,
      ),
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.initData(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  view: CourseDetailScreen,
});
