/*
 * Narrows the catalogue by typed words and chosen topics. Topic presses go straight to
 * setSearchParam, whereas words are first held in local state and sent on after a pause in typing.
 * A second effect carries changes the other way, so that a search text reset elsewhere also
 * reaches the field.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { translateTopic } from "@/core/tables/translateTopic";
import { Chip } from "@/ui-framework/controls/Chip";
import { ChipRow } from "@/ui-framework/controls/ChipRow";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { courseStrings } from "../courseStrings";
import type { CatalogueProps } from "./CatalogueProps";

interface Props extends CatalogueProps {
  /** There is room for the search beside the topics. */
  isInLine: boolean;
}

/**
 * Milliseconds without a change of the text before it is sent.
 */
const TYPING_PAUSE = 300;

/** Finds courses by words and topics. */
export const CourseFilter = observer(function CourseFilter(props: Props) {
  const { observableScreen, screenDelegate, margin, isInLine } = props;
  const { options, newCourseList, preview, isDevMob } = observableScreen;
  // Both are called without their object, so they must not depend on "this". An effect below also
  // depends on setSearchParam: if its identity changed on each render, each render would restart
  // the timer.
  const { setSearchParam, togglePreview } = screenDelegate;
  // Holds the text as typed, while the search gets it trimmed. The second effect compares trimmed
  // text, so a space typed after "art" stays in the field when options.text becomes "art".
  const [text, setText] = useState(options.text);
  useEffect(() => {
    // Also runs once after mounting, with the text that the field began with.
    const timer = setTimeout(() => setSearchParam({ text: text.trim() }), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [text, setSearchParam]);
  // "Show all courses" ends a search, too.
  useEffect(() => setText((typed) => (typed.trim() === options.text ? typed : options.text)), [options.text]);

  // Builds a new array, since options is observed by reference and a change within tags would go
  // unnoticed. With topics a and b chosen, pressing a sends b alone, and pressing c sends a, b and
  // c.
  const toggleTag = (tag: string) =>
    setSearchParam({
      tags: options.tags.includes(tag)
        ? options.tags.filter((other) => other !== tag)
        : [...options.tags, tag],
    });
  return (
    <View style={isInLine ? styles.search_row : styles.search}>
      <View style={[styles.search_line, isInLine ? styles.search_field : undefined]}>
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
      <ChipRow
        margin={isInLine ? 0 : margin}
        style={isInLine ? styles.beside : { marginHorizontal: -margin, flexGrow: 0 }}
      >
        <Chip
          text={courseStrings.all}
          isSelected={options.tags.length === 0}
          onPress={() => setSearchParam({ tags: [] })}
        />
        {newCourseList.tags.map((tag) => (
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
  );
});

/**
 * Reversed, search_row shows the search field at the far end although it comes first in the tree;
 * the topics take what its 320 leave.
 */
const styles = StyleSheet.create({
  search: { gap: 14 },
  search_row: { flexDirection: "row-reverse", alignItems: "center", gap: 16 },
  search_field: { width: 320 },
  search_line: { flexDirection: "row", alignItems: "center", gap: 8 },
  beside: { flex: 1 },
});
