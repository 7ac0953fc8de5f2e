/*
 * Puts a sideways scrolling row of the learner's current courses above the search field and the
 * topic chips. The screen width decides both the card size and whether search and topics share a
 * line. Typed words wait in local state until typing pauses and then reach setSearchParam, while
 * topic and preview presses reach the delegate at once. Without current courses the whole row is
 * left out, and with it the button that shows all of them.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { translateTopic } from "@/core/tables/translateTopic";
import { isWide } from "@/core/theme/measures";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { Button } from "@/ui-framework/controls/Button";
import { Chip } from "@/ui-framework/controls/Chip";
import { ChipRow } from "@/ui-framework/controls/ChipRow";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { courseStrings } from "../courseStrings";
import type { CourseAllScreenDelegate, ObservableCourseAllScreen } from "./CourseAllScreenDelegate";
import { getCoursePercent, LearningCourseCard } from "./LearningCourseCard";

interface Props {
  observableScreen: ObservableCourseAllScreen;
  screenDelegate: CourseAllScreenDelegate;
  courseStore: ObservableCourseStore;
  /**
   * Side padding that the card width allows for twice and that the scrolling rows cancel with a
   * negative margin.
   */
  margin: number;
}

const TYPING_PAUSE = 300;

/** What the learner is studying, and how to find something new. */
export const CourseListHeader = observer(function CourseListHeader(props: Props) {
  const { observableScreen, screenDelegate, courseStore, margin } = props;
  const { options, newCourseList, preview, isDevMob, screenLayout } = observableScreen;
  // Taken off the delegate and called on their own, so none of them may depend on "this".
  const { setSearchParam, togglePreview, navigateCourseDetailNew } = screenDelegate;
  const { learningCourseArr, tags } = newCourseList;
  // Starts with the words already searched for, so a header mounted later shows the search that is
  // in force.
  const [text, setText] = useState(options.text);
  // The cleanup runs before the next effect and on unmounting, so only the last text of a quick
  // run is sent: "a", "ab", "abc" within the pause give one call with "abc". Spaces at the ends
  // are cut from what is sent, not from the field.
  useEffect(() => {
    const timer = setTimeout(() => setSearchParam({ text: text.trim() }), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [text, setSearchParam]);

  const hasColumns = isWide(screenLayout.width);
  // The width between the margins: 400 with a margin of 20 leaves 360.
  const full = screenLayout.width - 2 * margin;
  // Matters on a narrow screen only. Of 360, a lone course gets everything, while several get
  // 331.2 each, so that after the gap of 16 the next card begins 12.8 before the margin. On a wide
  // screen even a lone card takes half: 960 gives (960 - 16) / 2 = 472.
  const isAlone = learningCourseArr.length === 1;
  // A second card that looks in from the side says that there is more.
  const cardWidth = hasColumns ? (full - GAP) / 2 : isAlone ? full : full * 0.92;
  // Sends the whole new choice of topics and no text. Taking out the last topic sends an empty
  // array, which is the state that marks the chip for all courses as selected.
  const toggleTag = (tag: string) =>
    setSearchParam({
      tags: options.tags.includes(tag)
        ? options.tags.filter((other) => other !== tag)
        : [...options.tags, tag],
    });
  // Lets a scrolling row run through the side padding to the edges, while padding inside the row
  // keeps its first card in line with the rest. A ScrollView grows by default, so flexGrow 0 holds
  // it to the height of its content.
  const fullWidth = { marginHorizontal: -margin, flexGrow: 0 };
  return (
    <View style={styles.header}>
      {learningCourseArr.length > 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={fullWidth}
          testID="LEARNING_COURSES"
          contentContainerStyle={[styles.cards, { paddingHorizontal: margin }]}
        >
          {learningCourseArr.map((course, index) => (
            <LearningCourseCard
              key={course._id}
              course={course}
              percent={getCoursePercent(courseStore.userCourseProgress[course._id], course.numLesson)}
              isFirst={index === 0}
              width={cardWidth}
              onPress={navigateCourseDetailNew}
            />
          ))}
          {screenDelegate.hasMoreLearningCourses ? (
            <Button
              testID="ALL_LEARNING_COURSES_BTN"
              kind="tinted"
              text={courseStrings.allBegun}
              style={styles.all}
              onPress={screenDelegate.showAllLearningCourses}
            />
          ) : null}
        </ScrollView>
      ) : null}
      <View style={hasColumns ? styles.search_row : styles.search}>
        <View style={[styles.search_line, hasColumns ? styles.search_field : undefined]}>
          <SearchField
            testID="SEARCH_COURSE_INPUT"
            label={courseStrings.searchCourses}
            value={text}
            onChangeText={setText}
            style={styles.beside}
          />
          {get("showDic") ? (
            <IconButton
              testID="TRANSLATE_BTN"
              kind="tinted"
              icon="book-open"
              label={strings.Translate}
              onPress={screenDelegate.navigateToTranslateScreen}
            />
          ) : null}
        </View>
        <ChipRow margin={hasColumns ? 0 : margin} style={hasColumns ? styles.beside : fullWidth}>
          <Chip
            text={courseStrings.all}
            isSelected={options.tags.length === 0}
            onPress={() => setSearchParam({ tags: [] })}
          />
          {tags.map((tag) => (
            <Chip
              key={tag}
              role="checkbox"
              text={translateTopic(tag)}
              isSelected={options.tags.includes(tag)}
              onPress={() => toggleTag(tag)}
            />
          ))}
          {isDevMob ? (
            <Chip
              role="checkbox"
              icon="eye"
              text={courseStrings.preview}
              isSelected={preview}
              onPress={togglePreview}
            />
          ) : null}
        </ChipRow>
      </View>
    </View>
  );
});

/**
 * The component above can read this because it first runs after the module has been evaluated. The
 * card width subtracts the same gap that the cards style sets, so both must use one value for two
 * cards to fill a wide screen exactly.
 */
const GAP = 16;

const styles = StyleSheet.create({
  header: { gap: 14, paddingBottom: 8 },
  cards: { gap: GAP, paddingBottom: 8 },
  all: { alignSelf: "center" },
  search: { gap: 14 },
  search_row: { flexDirection: "row-reverse", alignItems: "center", gap: GAP },
  search_field: { width: 320 },
  search_line: { flexDirection: "row", alignItems: "center", gap: 8 },
  beside: { flex: 1 },
});
