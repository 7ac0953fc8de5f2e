import { FlatList, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { StateView } from "@/ui-framework/controls/StateView";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CourseReviewDelegate } from "./CourseReviewDelegate";
import { courseReviewStrings } from "./courseReviewStrings";
import { ReviewCourseItem } from "./ReviewCourseItem";
import { ObservableReviewCourseScreen, ReviewCourseScreenDelegate } from "./ReviewCourseScreenDelegate";

type Props = OpenScreen<object, ObservableReviewCourseScreen, ReviewCourseScreenDelegate>;

function ReviewCourseScreen({ observableScreen, screenDelegate }: Props) {
  const { dueLessons, fetchState, screenLayout } = observableScreen;
  const { refresh, review, back } = screenDelegate;
  const { page } = usePalette();
  const paddingHorizontal = getPageMargin(screenLayout.width);
  const [first] = dueLessons;
  return (
    <Screen
      testID={ScreenName.REVIEW_COURSE_SCREEN}
      observableScreen={observableScreen}
      useSafeAreaView
      style={{ backgroundColor: page }}
    >
      {first ? (
        <>
          <FlatList
            data={dueLessons}
            keyExtractor={({ term }) => term.vocabularyId}
            contentContainerStyle={[styles.content, { paddingHorizontal }]}
            renderItem={({ item }) => <ReviewCourseItem {...item} onPress={() => review(item)} />}
          />
          <View style={[styles.footer, { paddingHorizontal }]}>
            <Button
              testID="START_REVIEW_BTN"
              size={ButtonSize.X_LARGE}
              text={courseReviewStrings.startReview}
              onPress={() => review(first)}
            />
          </View>
        </>
      ) : fetchState === ActivityState.INACTIVE ? (
        <StateView
          testID="NOTHING_DUE"
          kind="empty"
          text={courseReviewStrings.nothingDue}
          actionText={courseReviewStrings.backToCourse}
          onAction={back}
        />
      ) : (
        <StateView state={fetchState} onAction={refresh} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 12 },
  footer: { paddingVertical: 12 },
});

export const ReviewCourseScreenContainer = defineScreen({
  name: ScreenName.REVIEW_COURSE_SCREEN,
  model: ({ rootStore }) => new ObservableReviewCourseScreen(rootStore.courseStore),
  delegate: ({ eventBus, observableScreen, navigatorDelegate, rootStore }) => {
    const { courseStore, setStore, userStore } = rootStore;
    const reviewDelegate = new CourseReviewDelegate(
      eventBus,
      setStore,
      observableScreen.observableCourseReview,
      userStore,
    );
    return new ReviewCourseScreenDelegate(
      eventBus,
      observableScreen,
      navigatorDelegate,
      reviewDelegate,
      courseStore,
    );
  },
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      title: () => strings.needToReview,
      left: createBackButton(screenDelegate.back),
    }),
  view: ReviewCourseScreen,
  // The first appearance comes with the mount, each other one after a review.
  onAppear: ({ screenDelegate }) => screenDelegate.refresh(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
});
