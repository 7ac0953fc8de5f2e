/*
 * Draws the top of a word book's page: the cover, the number of terms, an optional description,
 * and either the button that adds everything or a label saying that this is done. It keeps no
 * state of its own: all it shows comes from the observable screen, and a press goes to the
 * callback of the caller.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BookCover } from "../../library/BookCover";
import type { ObservablePublicLibrarySetDetailScreen } from "./ObservablePublicLibrarySetDetailScreen";

interface Props {
  observableScreen: ObservablePublicLibrarySetDetailScreen;
  addAllVocabulary(): void;
}

/** What the word book is about, and the button that takes all of it. */
export const PublicSetDetailHeader = observer(function PublicSetDetailHeader(props: Props) {
  const { observableScreen, addAllVocabulary } = props;
  // Read while the observer renders, so the header follows the words as they arrive and are added.
  // An empty book never counts as added, so it shows the button, disabled, and not the label.
  const { publicSet, vocabularyList, isAddedAll } = observableScreen;
  const { name, image, desc, phraseCount } = publicSet;
  const palette = usePalette();
  // The loaded list wins over the count that came with the book. With a phraseCount of 40 it says
  // 40 until the words arrive, then 38 if 38 came. A loaded empty list gives 0, as ?? skips just
  // null and undefined.
  const numberOfTerms = vocabularyList?.length ?? phraseCount ?? 0;
  return (
    <View style={styles.header}>
      <BookCover image={image} name={name} width={96} height={96} />
      <View style={styles.texts}>
        <DefaultText kind="label" style={{ color: palette.text }}>
          {`${numberOfTerms} ${strings.terms}`}
        </DefaultText>
        {desc ? (
          <DefaultText kind="translation" style={{ color: palette.secondaryText }}>
            {desc}
          </DefaultText>
        ) : null}
        {isAddedAll ? (
          <DefaultText testID="ADD_ALL_BTN" kind="label" style={{ color: palette.success }}>
            {strings.addedAll}
          </DefaultText>
        ) : (
          <Button
            testID="ADD_ALL_BTN"
            icon="plus"
            text={strings.addAllToCategory}
            numberOfLines={3}
            disabled={!vocabularyList?.length}
            style={styles.button}
            onPress={addAllVocabulary}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 16, padding: 16 },
  texts: { flex: 1, gap: 6 },
  button: { alignSelf: "flex-start", maxWidth: "100%" },
});
