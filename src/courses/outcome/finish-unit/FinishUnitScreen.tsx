/*
 * Shows how a finished unit went: a heading, a note and a row for each lesson, with a button that
 * leads on. The texts and the rows are worked out from the course store's progress at each render,
 * while the unit comes from the observable screen. Presses go to the delegate, which opens a
 * lesson, the next unit or the root. The screen stays in place below the units it opens, so it can
 * be drawn again later with another unit.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { formatPercent } from "@/core/text/formatPercent";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { getUnitLessons } from "../../progress/getUnitLessons";
import { hasFinalExam } from "../../progress/hasFinalExam";
import { outcomeStrings } from "../outcomeStrings";
import { FinishUnitScreenDelegate, ObservableFinishUnitScreen } from "./FinishUnitScreenDelegate";

/** Celebrates a finished unit, and in the end the whole course. */
export const FinishUnitScreenContainer = defineScreen({
  name: ScreenName.FINISH_UNIT_SCREEN,
  // Takes the unit that the store holds when the screen opens. Later changes in the store reach
  // the screen only through the delegate, once a unit opened from here is finished.
  model: ({ rootStore }) => new ObservableFinishUnitScreen(rootStore.courseStore.unitCourse),
  delegate: (screen) => new FinishUnitScreenDelegate(screen),
  title: () => "",
  view: ({ rootStore, observableScreen, screenDelegate }) => {
    const { screenLayout, unit, round } = observableScreen;
    const { text, secondaryText, success, decoration } = usePalette();
    const { courseStore } = rootStore;
    const { courseDetail } = courseStore;
    // The store may have had no current unit, and then nothing is drawn.
    if (!unit) return null;
    // Looked up by the unit on the screen and not by the store's current one, which may have moved
    // on already.
    const progress = getUnitLessons(courseStore, courseDetail?._id, unit._id);
    const { courseFinished, unitFinished, allDone, lessonsLeft, lessonsLeftNote } = outcomeStrings;
    // Finished lessons alone don't complete a course that has a final exam. Until that is passed,
    // the course heading is held back.
    const isExamLeft = courseDetail && hasFinalExam(courseDetail) && !courseStore.isPassFinalTest;
    // The order matters, from the widest claim to the narrowest. With all units finished but the
    // exam left, the first case fails and the second celebrates just the unit. With 3 of 4 lessons
    // done, both fail and the texts say that lessons are left. The name chosen here is filled into
    // the note.
    const [heading, note, name] =
      screenDelegate.isCourseFinished && !isExamLeft
        ? [courseFinished, allDone, courseDetail?.title]
        : screenDelegate.isFinished(unit)
          ? [unitFinished, allDone, unit.title]
          : [lessonsLeft, lessonsLeftNote, unit.title];
    // The round serves as the key of the result page, so each new round mounts it afresh instead
    // of updating the page of the unit before. On low screens the picture is dropped to leave room
    // for the texts and rows.
    return (
      <Screen testID={ScreenName.FINISH_UNIT_SCREEN} observableScreen={observableScreen} useSafeAreaView>
        <View style={styles.page}>
          <ResultPage
            key={round}
            layout={screenLayout}
            buttons={
              <Button
                testID="NEXT_UNIT_BTN"
                size={ButtonSize.X_LARGE}
                text={strings.Continue}
                onPress={screenDelegate.next}
              />
            }
          >
            {isLowScreen(screenLayout) ? null : (
              <Picture source={tovi.joy} width={120} style={styles.picture} />
            )}
            <View style={styles.texts}>
              <DefaultText kind="display" role="heading" style={[styles.text, { color: text }]}>
                {heading}
              </DefaultText>
              <DefaultText style={[styles.text, { color: secondaryText }]}>
                {formatString(note, name ?? "")}
              </DefaultText>
            </View>
            <RowCard>
              {unit.lessonList.map((lesson) => {
                // A lesson without progress counts as unfinished. Its row has the paler icon and
                // no percentage, and a press opens the lesson to be played; the row of a finished
                // one opens its result instead.
                const { isFinish = false, percent = 0 } = progress[lesson.id] ?? {};
                return (
                  <SectionRow
                    key={lesson.id}
                    testID={`LESSON_${lesson.id}`}
                    picture={
                      <Feather name="check-circle" size={22} color={isFinish ? success : decoration} />
                    }
                    leftText={lesson.name}
                    rightText={isFinish ? formatPercent(percent) : undefined}
                    showArrow
                    onPress={() =>
                      isFinish ? screenDelegate.lookBack(lesson) : screenDelegate.catchUp(lesson)
                    }
                  />
                );
              })}
            </RowCard>
          </ResultPage>
        </View>
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  picture: { alignSelf: "center" },
  texts: { gap: 8, marginVertical: 12 },
  text: { textAlign: "center" },
});
