/*
 * Lays out the bottom row of the look-up card: the word book, the button to the dictionary and the
 * one that adds the word. It observes the active book, so choosing another redraws its name and
 * decides anew whether the word can be added.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { dictionaryStrings } from "../dictionaryStrings";
import { AddWordButton } from "../views/AddWordButton";
import { TranslateWordbookBar } from "../views/TranslateWordbookBar";
import type { PopupPartProps } from "./PopupPartProps";

interface Props extends PopupPartProps {
  /**
   * Handed in by the parent, while the other presses of this row go to `screenDelegate`.
   */
  openMore(): void;
}

/** On a card below this width the name of the word book would be cut. */
const NARROW = 340;

/** Where the word goes, its way into the dictionary, and the one main action of the card. */
export const CardFooter = observer(function CardFooter(props: Props) {
  // At a `width` of 339 the add button takes its narrow form, at 340 it does not.
  const { colors, width, observableTranslateScreen, screenDelegate } = props;
  // Without a selected book the add button is disabled, as it is without a meaning.
  const { selectedCategory } = observableTranslateScreen.activeBook;
  return (
    <View style={[styles.footer, { borderTopColor: colors.progressFull }]}>
      <View style={styles.book}>
        <TranslateWordbookBar
          selectedCategory={selectedCategory}
          color={colors.wordbookText}
          iconColor={colors.wordBookArrow}
          onPress={screenDelegate.openSelectActiveBook}
        />
      </View>
      <IconButton
        testID="OPEN_DICTIONARY_BTN"
        icon="book-open"
        label={dictionaryStrings.openDictionary}
        onPress={props.openMore}
      />
      <AddWordButton
        isAdded={screenDelegate.isAdded}
        disabled={!screenDelegate.meaning || !selectedCategory}
        isNarrow={width < NARROW}
        add={screenDelegate.onClickAddItem}
      />
    </View>
  );
});

/**
 * The book takes all the free width, which keeps the two buttons at the end of the row.
 */
const styles = StyleSheet.create({
  footer: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 12,
  },
  book: { flex: 1, alignItems: "flex-start" },
});
