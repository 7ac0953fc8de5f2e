/*
 * Draws the top bar of an open course, with the way back on the left, the course title in the
 * middle and up to three actions on the right. The title and the number of due reviews are read
 * from the observable screen model, so the bar redraws when they change. Presses are passed to the
 * screen delegate, apart from the dictionary, which the caller supplies.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { lessonStrings } from "../lessonStrings";
import type { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

interface Props {
  observableScreen: ObservableLessonAllScreen;
  /**
   * backMain and goToInfoCourse are handed on as bare references, so they must work without being
   * called on the delegate.
   */
  screenDelegate: LessonAllScreenDelegate;
  /**
   * Without this callback the dictionary button is left out altogether.
   */
  onTranslate?(): void;
}

/** From here the badge is red: the reviews begin to pile up. */
const MANY = 20;

/** Heads an open course: the way back, what it is about, and its reviews. */
export const CourseBar = observer(function CourseBar(props: Props) {
  const { observableScreen, screenDelegate, onTranslate } = props;
  const { text, note } = usePalette();
  const { courseDetail, observableCourseReview } = observableScreen;
  // At 0 the badge disappears, so a course without due reviews shows only the other buttons.
  const due = observableCourseReview.totalDueLesson;
  // The text colour has to switch at the same limit as the background below. With 20 due the badge
  // still has ink on the waiting colour; with 21 it has white on the colour for wrong.
  const dueColor = due > MANY ? paint.white : paint.ink;
  // The badge shows a bare number, so its spoken label carries the whole sentence. The title's
  // label likewise adds that a press opens the course information.
  return (
    <ScreenBar
      left={<BackButton testID="BACK_BTN" onPress={screenDelegate.backMain} />}
      right={
        <>
          {due > 0 ? (
            <Touchable
              testID="DUE_LESSONS_BTN"
              aria-label={formatString(lessonStrings.lessonsDue, due)}
              style={[styles.badge, { backgroundColor: due > MANY ? paint.wrong : paint.waiting }]}
              onPress={() => screenDelegate.openScreen(ScreenName.REVIEW_COURSE_SCREEN)}
            >
              <Feather name="rotate-ccw" size={14} color={dueColor} />
              <DefaultText kind="label" style={{ color: dueColor }}>
                {due}
              </DefaultText>
            </Touchable>
          ) : null}
          {onTranslate ? (
            <BarButton icon="book-open" label={strings.Translate} onPress={onTranslate} />
          ) : null}
          <BarButton
            icon="settings"
            label={strings.Settings}
            onPress={() => screenDelegate.openScreen(ScreenName.COURSE_SETTING_SCREEN)}
          />
        </>
      }
    >
      <Touchable
        testID="COURSE_INFO_BTN"
        aria-label={`${courseDetail?.title}, ${strings.courseInformation}`}
        style={styles.title}
        onPress={screenDelegate.goToInfoCourse}
      >
        <DefaultText kind="heading" numberOfLines={1} style={[styles.name, { color: text }]}>
          {courseDetail?.title}
        </DefaultText>
        <Feather name="chevron-down" size={20} color={note} />
      </Touchable>
    </ScreenBar>
  );
});

/**
 * The name may shrink, which cuts a long title to its one line and leaves room for the chevron
 * beside it.
 */
const styles = StyleSheet.create({
  title: {
    marginLeft: -8,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    borderRadius: 8,
  },
  name: { flexShrink: 1 },
  badge: {
    height: 28,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderRadius: corners.full,
    paddingHorizontal: 12,
  },
});
