/*
 * Defines the screen that lists a unit's lessons, with a practice video below them and a floating
 * button to start learning. The delegate does the work: it loads the video into the observable
 * model, merges the progress and moves between screens, while the view turns both into rows.
 * Mounting calls start, which sets the loading off, and both ways back end in the delegate's
 * leave.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { VideoCard } from "@/video/views/VideoCard";
import { lessonStrings } from "../lessonStrings";
import { LessonCard } from "./LessonCard";
import { LessonDetailScreenDelegate, ObservableLessonDetailScreen } from "./LessonDetailScreenDelegate";

/** The lessons of a unit, and what to watch with them. */
export const LessonDetailScreenContainer = defineScreen({
  name: ScreenName.LESSON_DETAIL_SCREEN,
  topBarID: "LESSON_DETAIL_SCREEN_TOP_BAR",
  // The model begins without a video; the delegate fills it in later, and the footer appears then.
  model: () => new ObservableLessonDetailScreen(),
  // The delegate takes the whole screen object and builds its helpers from it.
  delegate: (screen) => new LessonDetailScreenDelegate(screen),
  topBar: ({ passedProps, screenDelegate }) => {
    // leave can be handed over by itself because it is an arrow function property and keeps its
    // own this.
    const back = createBackButton(screenDelegate.leave, "LESSON_DETAIL_SCREEN_BACK_BTN");
    return new ObservableTitleTopBar({ title: passedProps.name, left: back });
  },
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  // Takes the same way out as the button in the top bar, so backToRoot is respected by both.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: ({ passedProps, observableScreen, screenDelegate }) => {
    const { page, text } = usePalette();
    // video stays undefined while it is loading, when the unit has none and when fetching fails;
    // the list shows no footer in these cases.
    const { video, screenLayout } = observableScreen;
    const { downloads } = screenDelegate;
    const { lessonList } = passedProps;
    // This is the merged progress, not the passed lessonProgress, which would still show a lesson
    // as open after it was finished during this visit.
    const progress = screenDelegate.getProgressCourse();
    // The side margin follows the measured width of the screen, so it is worked out on each render
    // and cannot live in the style sheet.
    const paddingHorizontal = getPageMargin(screenLayout.width);
    // The rows are told what they show, so that each change draws them anew.
    const lessons = lessonList.map((lesson) => ({
      lesson,
      progress: progress[lesson.id],
      isDownloaded: downloads.isDownloaded(lesson.id),
      downloadProgress: downloads.getProcessDownload(lesson.id),
    }));
    // The floating button is laid over the list, after it in the tree so that it is drawn on top.
    // Its wrapper spans the full width, and box-none lets touches beside the button reach the rows
    // underneath. An empty unit gets the empty view and no button.
    return (
      <Screen
        testID="LESSON_DETAIL_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageFlatList
          data={lessons}
          keyExtractor={({ lesson }) => String(lesson.id)}
          contentContainerStyle={[styles.content, { paddingHorizontal }]}
          renderItem={({ item }) => (
            <LessonCard
              {...item}
              onPress={() => screenDelegate.goToLesson(item.lesson)}
              onDownload={() => void screenDelegate.startDownload(item.lesson)}
              onDelete={() => downloads.deleteLesson(item.lesson.id)}
            />
          )}
          ListEmptyComponent={<StateView kind="empty" />}
          ListFooterComponent={
            video ? (
              <View style={styles.video}>
                <DefaultText kind="heading" role="heading" style={{ color: text }}>
                  {lessonStrings.practiceVideo}
                </DefaultText>
                <Card style={styles.card}>
                  <VideoCard
                    testID="PRACTICE_VIDEO"
                    image={video.backdrop ?? video.image ?? ""}
                    title={video.title ?? ""}
                    onPress={screenDelegate.learnVideo}
                  />
                </Card>
              </View>
            ) : undefined
          }
        />
        {lessonList.length > 0 ? (
          <View pointerEvents="box-none" style={styles.floating}>
            <Button
              testID="LEARN_NOW_BTN"
              size={ButtonSize.X_LARGE}
              text={strings.Learn_now}
              style={styles.button}
              onPress={screenDelegate.learnNow}
            />
          </View>
        ) : null}
      </Screen>
    );
  },
});

/**
 * flexGrow lets the empty view fill the height. The bottom padding of 100 lets the last row scroll
 * clear of the floating button: with the button 24 above the edge, 76 are left for its height. The
 * button takes 80% of the width up to 246, so 300 gives 240, while 400 would give 320 and is cut
 * to 246.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingTop: 12, paddingBottom: 100 },
  video: { gap: 12, paddingTop: 20 },
  card: { paddingVertical: 8, paddingHorizontal: 12 },
  floating: { position: "absolute", left: 0, right: 0, bottom: 24, alignItems: "center" },
  button: { width: "80%", maxWidth: 246 },
});
