/*
 * Shows the words of a lesson as a list, with the chosen word book and the count of saved words
 * above it. Observable state is read here and turned into plain rows, and LessonItem sends presses
 * back to the delegate. A change of the speaking word, the book or the saved words therefore draws
 * the list anew through this component.
 */
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { TranslateWordbookBar } from "@/dictionary/views/TranslateWordbookBar";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { lessonStrings } from "../lessonStrings";
import { LessonItem } from "./LessonItem";
import type { LessonWordsDelegate, ObservableLessonWords } from "./LessonWordsDelegate";

/**
 * The delegate has to be the one made for these words; otherwise its rows and the loading state
 * would come from different lessons.
 */
interface Props {
  words: ObservableLessonWords;
  delegate: LessonWordsDelegate;
  /** Beside the list. */
  margin: number;
  /** Scrolls away with the list. */
  header?: ReactElement;
}

/** The words of a lesson, to hear and to save in the word book that is named above them. */
export const LessonView = observer(function LessonView(props: Props) {
  const { words, delegate, margin: paddingHorizontal, header } = props;
  const { note, accentText } = usePalette();
  const { activeBook, contexts, isLoadingAddAll } = words;
  const { speaker, activeBookDelegate } = delegate;
  // num counts the saved words and len all of them. With 3 of 10 the button to save all is shown,
  // with 10 of 10 only the text stays, and with no words the whole block is left out.
  const { num, len } = delegate.numberAdd();
  // Worked out here and not in renderItem, because the list calls that outside this observer,
  // where changes of observables would go unnoticed. The speaker's key is text, so the id is
  // turned into text before they are compared.
  const rows = delegate.getWords().map((context) => ({
    context,
    definition: delegate.getDefinition(context),
    isAdded: delegate.checkIsAdd(context),
    isSpeaking: speaker.keySpeak.get() === String(context.id),
  }));
  // Saving all needs a selected book, so the button is disabled until there is one. It shows as
  // busy while isLoadingAddAll is set.
  const saving =
    len > 0 ? (
      <View style={styles.header}>
        <View style={styles.book}>
          <DefaultText kind="label" style={{ color: note }}>
            {strings.Add_to}
          </DefaultText>
          <TranslateWordbookBar
            selectedCategory={activeBook.selectedCategory}
            color={accentText}
            onPress={activeBookDelegate.openSelectActiveBook}
          />
        </View>
        <View style={styles.all}>
          <DefaultText kind="note" style={{ color: note }}>
            {formatString(lessonStrings.wordsSaved, num, len)}
          </DefaultText>
          {num < len ? (
            <Button
              testID="ADD_ALL_BTN"
              kind="tinted"
              text={lessonStrings.saveAll}
              busy={isLoadingAddAll}
              disabled={!activeBook.selectedCategory}
              onPress={() => void delegate.addAll()}
            />
          ) : null}
        </View>
      </View>
    ) : null;
  // Without a selected book the rows get no onAdd, which disables their save buttons. An empty
  // list has two meanings: contexts not yet set means loading, and contexts without words means
  // that the lesson has none.
  return (
    <PageFlatList
      data={rows}
      keyExtractor={({ context }) => String(context.id)}
      contentContainerStyle={[styles.content, { paddingHorizontal }]}
      ListHeaderComponent={
        <>
          {header}
          {saving}
        </>
      }
      renderItem={({ item }) => (
        <LessonItem
          {...item}
          onSpeak={delegate.speak}
          onAdd={activeBook.selectedCategory ? delegate.onAdd : undefined}
        />
      )}
      ListEmptyComponent={
        <StateView
          kind={contexts ? "empty" : "loading"}
          text={contexts ? lessonStrings.noWords : undefined}
        />
      }
    />
  );
});

/**
 * flexGrow lets the content fill the page even if the list is empty. The least height of the
 * count's row keeps it from shrinking much once the button is gone.
 */
const styles = StyleSheet.create({
  header: { paddingVertical: 8, gap: 4 },
  book: { flexDirection: "row", alignItems: "center", gap: 12 },
  all: { minHeight: 36, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  content: { flexGrow: 1, paddingBottom: 16 },
});
