import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui-framework/controls/Button";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { dictionaryStrings } from "../dictionaryStrings";
import { WordBookBar } from "../views/WordBookBar";
import type { PopupPartProps } from "./PopupPartProps";

interface Props extends PopupPartProps {
  isAdded: boolean;
  openMore(): void;
}

/** Where the word goes, its way into the dictionary, and the one main action of the card. */
export const CardFooter = observer(function CardFooter(props: Props) {
  const { theme, colors, observableScreen, observableTranslateScreen, screenDelegate, isAdded } = props;
  const { wbSelected } = observableTranslateScreen.activeBook;
  const [isSaving, setIsSaving] = useState(false);
  const add = () => {
    setIsSaving(true);
    void screenDelegate.onClickAddItem().finally(() => setIsSaving(false));
  };
  return (
    <View style={[styles.footer, { borderTopColor: colors.progressFull }]}>
      <View style={styles.book}>
        <WordBookBar
          wbSelected={wbSelected}
          color={colors.wordbookText}
          iconColor={colors.wordBookArrow}
          onPress={screenDelegate.openSelectActiveBook}
        />
      </View>
      <IconButton
        testID="EDIT_MEANING_BTN"
        theme={theme}
        icon="edit-3"
        label={dictionaryStrings.ownMeaning}
        onPress={screenDelegate.showEditSubFull}
      />
      <IconButton
        testID="OPEN_DICTIONARY_BTN"
        theme={theme}
        icon="book-open"
        label={dictionaryStrings.openDictionary}
        onPress={props.openMore}
      />
      <Button
        testID="ADD_WORD_BTN"
        theme={theme}
        kind={isAdded ? "tinted" : "solid"}
        icon={isAdded ? "check" : "plus"}
        text={isAdded ? dictionaryStrings.added : dictionaryStrings.addWord}
        disabled={!observableScreen.canAdd || !wbSelected}
        busy={isSaving}
        onPress={isAdded ? undefined : add}
      />
    </View>
  );
});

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
