/*
 * Shows one page of the learner's courses as cards, with a footer that leads to the next page or
 * back to the first. Mounting calls init, which makes the delegate fetch by the ids in the course
 * store and put courses, position and fetch state into the model. The view reads these three and
 * works out the progress figures, the marked card and the kind of footer while rendering.
 */
import { StyleSheet } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { getCoursePercent, isCourseFinished } from "../../catalogue/getCoursePercent";
import { LearningCourseCard } from "../../catalogue/LearningCourseCard";
import { outcomeStrings } from "../outcomeStrings";
import {
  NewCourseProgressScreenDelegate,
  ObservableNewCourseProgressScreen,
} from "./NewCourseProgressScreenDelegate";

export const NewCourseProgressScreenContainer = defineScreen({
  name: ScreenName.NEW_COURSE_PROGRESS_SCREEN,
  model: () => new ObservableNewCourseProgressScreen(),
  delegate: (screen) => new NewCourseProgressScreenDelegate(screen),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      title: outcomeStrings.yourCourses,
      left: createBackButton(screenDelegate.back),
    }),
  // Until this first fetch answers, the model holds no courses and the state ACTIVE, so the empty
  // list hands a loading state to StateView.
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  view: ({ rootStore, observableScreen, screenDelegate }) => {
    const { learningCourseArr, position, fetchState, screenLayout } = observableScreen;
    const { allCourseProgress } = rootStore.courseStore;
    const { page } = usePalette();
    const margin = getPageMargin(screenLayout.width);
    // The model keeps plain courses; progress is looked up in the course store here. A course
    // without a known percent is shown with 0.
    const courses = learningCourseArr.map((course) => ({
      course,
      percent: getCoursePercent(rootStore.courseStore, course) ?? 0,
      isFinished: isCourseFinished(rootStore.courseStore, course),
    }));
    // The first unfinished course of this page. With finished flags of true, false, false it is
    // the second; if all are finished it is undefined and no card is marked. The card test
    // compares by identity, which works because both sides come from the same array.
    const next = courses.find(({ isFinished }) => !isFinished);
    // An error with cards on show puts a compact retry in the footer in place of the paging
    // button. Without cards the empty component reports the error, and the footer stays away.
    const isFailed = fetchState === ActivityState.ERROR;
    const isLoading = fetchState === ActivityState.ACTIVE;
    // The position has already moved past the page on show. With 25 courses it is 10, 20 and then
    // 30 after the three pages, and 30 is the first value to reach 25; the button then leads back
    // to the start through init.
    const isLastPage = position >= allCourseProgress.length;
    return (
      <Screen
        testID={ScreenName.NEW_COURSE_PROGRESS_SCREEN}
        observableScreen={observableScreen}
        useSafeAreaView
        style={{ backgroundColor: page }}
      >
        <PageFlatList
          // A new page begins at its top.
          key={position}
          data={courses}
          keyExtractor={({ course }) => String(course._id)}
          contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
          renderItem={({ item }) => (
            <LearningCourseCard
              {...item}
              isFirst={item === next}
              width={screenLayout.width - 2 * margin}
              onPress={screenDelegate.goToCourseDetailNew}
            />
          )}
          ListEmptyComponent={
            <StateView
              state={fetchState}
              emptyText={outcomeStrings.noCoursesBegun}
              onAction={screenDelegate.fetchCourseAll}
            />
          }
          ListFooterComponent={
            courses.length === 0 ? undefined : isFailed ? (
              <StateView kind="error" isCompact onAction={screenDelegate.fetchCourseAll} />
            ) : screenDelegate.hasPages ? (
              <Button
                testID="MORE_COURSES_BTN"
                kind="tinted"
                size={ButtonSize.LARGE}
                text={isLastPage ? outcomeStrings.firstCourses : outcomeStrings.moreCourses}
                busy={isLoading}
                onPress={isLastPage ? screenDelegate.init : screenDelegate.fetchCourseAll}
              />
            ) : undefined
          }
        />
      </Screen>
    );
  },
});

/**
 * The growing content fills the height of the list even with few rows, which gives the empty state
 * room.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, paddingVertical: 16 },
});
