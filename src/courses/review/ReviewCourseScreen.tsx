/*
 * Defines the course review screen with its model, delegate, top bar and view. Each appearance
 * asks the delegate to refresh, which loads the due terms into the model, and the view derives its
 * list from them. Pressing a card reviews that lesson, and the button in the footer reviews the
 * first one in the list. When the list is empty, the state of the fetch decides between the
 * message that nothing is due and the view for loading or failure.
 */
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CoursePicture } from "../catalogue/CoursePicture";
import { courseReviewStrings } from "./courseReviewStrings";
import type { ReviewedLesson } from "./findReviewedLessons";
import { ObservableReviewCourseScreen, ReviewCourseScreenDelegate } from "./ReviewCourseScreenDelegate";

/**
 * The spread of a list item supplies term, unit and lesson, so the list only has to add the press
 * handler.
 */
interface Props extends ReviewedLesson {
  onPress(): void;
}

/**
 * The level at which the memory bar is full. It divides the term's level below, so it must not be
 * zero.
 */
const { maxLevel } = config.spacedRepetition;

/** A lesson that is due, and how well the learner knows it by now. */
function ReviewCourseItem({ term, unit, lesson, onPress }: Props) {
  const { text, note, error } = usePalette();
  // The default of 0 keeps the fill a number for a term that has no level, where the division
  // would otherwise give NaN.
  const { level = 0, lastLearnedAt, lastLearnedFromNow } = term;
  return (
    <Card testID={`DUE_LESSON_${lesson.id}`} style={styles.card} onPress={onPress}>
      <CoursePicture image={unit.image} style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {lesson.name}
        </DefaultText>
        <DefaultText kind="note" style={{ color: note }}>
          {unit.title}
        </DefaultText>
        {lastLearnedAt ? (
          <DefaultText kind="note" style={{ color: error }}>
            {formatString(courseReviewStrings.lastLearned, lastLearnedFromNow)}
          </DefaultText>
        ) : null}
        <ProgressBar
          fillValue={Math.min((level / maxLevel) * 100, 100)}
          height={6}
          color={paint.waiting}
          label={courseReviewStrings.memory}
        />
      </View>
    </Card>
  );
}

export const ReviewCourseScreenContainer = defineScreen({
  name: ScreenName.REVIEW_COURSE_SCREEN,
  // The model copies the course and units out of the store when it is built, so opening another
  // course later does not change this screen.
  model: ({ rootStore }) => new ObservableReviewCourseScreen(rootStore.courseStore),
  delegate: (screen) => new ReviewCourseScreenDelegate(screen),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      // A function, so the title is looked up when the bar asks for it and not fixed when the bar
      // is built.
      title: () => strings.needToReview,
      left: createBackButton(screenDelegate.back),
    }),
  // The first appearance comes with the mount, each other one after a review.
  onAppear: ({ screenDelegate }) => screenDelegate.refresh(),
  // Takes the same way out as the button in the top bar, so both reset to the root.
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    // Reading `dueLessons` here ties the view to the review terms that the getter goes through.
    const { dueLessons, fetchState, screenLayout } = observableScreen;
    // The three can be taken off the delegate because they are arrow properties that keep their
    // `this`. Turned into ordinary methods, they would lose it here.
    const { refresh, review, back } = screenDelegate;
    const { page } = usePalette();
    const paddingHorizontal = getPageMargin(screenLayout.width);
    // Undefined for an empty list. It is tested before `fetchState`, so lessons already listed
    // stay visible while a refresh runs or after it fails. Only an empty list lets the fetch state
    // show: INACTIVE means the load ended with nothing due, the other states go to the `StateView`
    // whose action is another refresh.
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
            <PageFlatList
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
  },
});

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 16 },
  picture: { width: 56, height: 56, borderRadius: 28 },
  texts: { flex: 1, gap: 4 },
  content: { gap: 12, paddingVertical: 12 },
  footer: { paddingVertical: 12 },
});
