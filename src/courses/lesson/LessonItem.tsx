/*
 * Draws one word of a lesson between a button to hear it and a button to save it. It holds no
 * state: whether the word is speaking or saved comes in as props, and both buttons hand the word's
 * context back to the owner. As a memo component it is drawn again only if a prop or the palette
 * changes.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { lessonStrings } from "../lessonStrings";
import type { CourseContext } from "../records/CourseContext";

interface Props {
  context: CourseContext;
  definition: string;
  isAdded: boolean;
  isSpeaking: boolean;
  /**
   * Takes the context as an argument, so one handler can serve the whole list. A new function for
   * each row would defeat memo.
   */
  onSpeak(context: CourseContext): void;
  /** Missing until it is known where words are saved. */
  onAdd?(context: CourseContext): void;
}

/** A word of a lesson: to hear, to read and to save. */
export const LessonItem = memo(function LessonItem(props: Props) {
  const { context, definition, isAdded, isSpeaking, onSpeak, onAdd } = props;
  const { text, secondaryText, note, hairline } = usePalette();
  // The record has a context field of its own, renamed here because the record itself already has
  // that name. Like pronun, it may be empty, and then its element is left out.
  const { wordP, pronun, context: example } = context;
  return (
    <View style={[styles.row, { borderColor: hairline }]}>
      <IconButton
        kind={isSpeaking ? "tinted" : "plain"}
        icon="volume-2"
        label={formatString(lessonStrings.listenTo, wordP)}
        onPress={() => onSpeak(context)}
      />
      <View style={styles.texts}>
        <View style={styles.word}>
          <DefaultText kind="listTitle" style={{ color: text }}>
            {wordP}
          </DefaultText>
          {pronun ? <Phonetics text={pronun} kind="note" style={{ color: note }} /> : null}
        </View>
        <DefaultText kind="translation" style={{ color: secondaryText }}>
          {definition}
        </DefaultText>
        {example ? (
          <DefaultText kind="note" style={{ color: note }}>
            {example}
          </DefaultText>
        ) : null}
      </View>
      <IconButton
        kind={isAdded ? "plain" : "tinted"}
        icon={isAdded ? "check" : "plus"}
        label={formatString(isAdded ? lessonStrings.isSaved : lessonStrings.saveWord, wordP)}
        disabled={isAdded || !onAdd}
        onPress={() => onAdd?.(context)}
      />
    </View>
  );
});

/**
 * The texts take the width that the two buttons leave. Long phonetics wrap below the word instead
 * of squeezing it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, borderBottomWidth: 1, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
  word: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: 8 },
});
