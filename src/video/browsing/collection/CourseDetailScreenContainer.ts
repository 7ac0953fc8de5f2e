import { ScreenName } from "@/core/enums/ScreenName";
import { AddVideoDelegate } from "@/dictionary/videos/AddVideoDelegate";
import { CourseDelegate } from "@/state/links/CourseDelegate";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { AddPlayListDelegate } from "../lists/AddPlayListDelegate";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import "./CourseDetailParams";
import { CourseDetailScreen } from "./CourseDetailScreen";
import { CourseDetailScreenDelegate } from "./CourseDetailScreenDelegate";
import { FavoriteCollectionDelegate } from "./FavoriteCollectionDelegate";
import { ObservableCourseDetailScreen } from "./ObservableCourseDetailScreen";
import { toCollection } from "./toCollection";

export const CourseDetailScreenContainer = defineScreen({
  name: ScreenName.COURSE_DETAIL_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.COURSE_DETAIL_SCREEN, {
    testID: "COURSE_DETAIL_SCREEN_TOP_BAR",
    visible: false,
  }),
  model: ({ componentId, passedProps }) =>
    new ObservableCourseDetailScreen(componentId, toCollection(passedProps.courseMiniDetail)),
  delegate: ({ props, eventBus, screenFactory, navigatorDelegate, observableScreen }) => {
    const { setStore, userStore } = props.rootStore;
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
        screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      ),
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.initData(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  view: CourseDetailScreen,
});
