/*
 * Draws one meaning as a row: its word class, its text and an example on the left, and a button on
 * the right that adds it. Both texts go through `LookupText`, so their words can be looked up as
 * well. The parent owns `isAdded` and the row owns `isSaving`. Either one disables the button, and
 * while a save runs the loading sign takes the place of the icon.
 */
import Feather from "@expo/vector-icons/Feather";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { dictionaryStrings } from "../dictionaryStrings";
import { LookupText } from "./LookupText";

interface Props {
  theme: Theme;
  text: string;
  /** Its word class. */
  type?: string;
  /**
   * An empty string counts as no example, just as it does for `type`: the row then leaves that
   * line out.
   */
  example?: string;
  /** Marked in the example. */
  word?: string;
  /**
   * The row doesn't set this after a save: the check mark appears once the parent passes true.
   */
  isAdded: boolean;
  add(): Promise<boolean>;
}

/** A meaning that can go into the word book. */
export function MeaningRow({ theme, text, type, example, word, isAdded, add }: Props) {
  const { text: textColor, secondaryText, note, accentText, success, hairline } = getPalette(theme);
  const [isSaving, setIsSaving] = useState(false);
  // The flag goes up before `add` is called, so that the button is disabled while the promise is
  // pending. `finally` takes it down again whether the promise is fulfilled or rejected.
  const save = () => {
    setIsSaving(true);
    void add().finally(() => setIsSaving(false));
  };
  return (
    <View style={[styles.row, { borderBottomColor: hairline }]}>
      <View style={styles.texts}>
        {type ? (
          <DefaultText kind="small" style={{ color: note }}>
            {type}
          </DefaultText>
        ) : null}
        <LookupText text={text} style={{ color: textColor }} />
        {example ? (
          <LookupText kind="translation" text={example} word={word} style={{ color: secondaryText }} />
        ) : null}
      </View>
      <Touchable
        aria-label={`${isAdded ? dictionaryStrings.added : dictionaryStrings.addWord}: ${text}`}
        disabled={isAdded || isSaving}
        style={styles.button}
        onPress={save}
      >
        {isSaving ? (
          <LoadingLines size={18} />
        ) : (
          <Feather
            name={isAdded ? "check-circle" : "plus-circle"}
            size={22}
            color={isAdded ? success : accentText}
          />
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 4, paddingVertical: 10, borderBottomWidth: StyleSheet.hairlineWidth },
  texts: { flex: 1, gap: 2 },
  button: {
    width: 44,
    height: 44,
    marginTop: -8,
    marginRight: -10,
    borderRadius: 22,
    alignItems: "center",
    justifyContent: "center",
  },
});
