import Feather from "@expo/vector-icons/Feather";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import { LookupText } from "./LookupText";

export interface ItemDefProps {
  /** Above the meaning: its word class, or where it is from. */
  tag?: ReactNode;
  /** The meaning. */
  title: string;
  /** Of the meaning, where it is not the language that is learned. Empty where nobody knows. */
  languageCode?: string;
  /** Its example. */
  def?: string;
  /** Marked in the example. */
  word?: string;
  /** It is in the word book. */
  isAdd: boolean;
  onAdd(): Promise<unknown>;
  /** Without it a saved meaning stays saved. */
  onRemove?(): Promise<unknown>;
  /** Below the texts. */
  children?: ReactNode;
}

/** A meaning that can go into the word book, and out of it again. */
export function ItemDef(props: ItemDefProps) {
  const { tag, title, languageCode, def, word, isAdd, onAdd, onRemove, children } = props;
  // Vietnamese words are written in syllables, and one syllable is no word to look up.
  const isPlain = languageCode === "" || languageCode === "vi";
  const { text, secondaryText, note, accentText, success, hairline } = usePalette();
  const [isBusy, setIsBusy] = useState(false);
  const change = isAdd ? onRemove : onAdd;
  const press = () => {
    setIsBusy(true);
    void change?.().finally(() => setIsBusy(false));
  };
  const { addWord, added, removeMeaning } = dictionaryStrings;
  const savedLabel = onRemove ? removeMeaning : added;
  return (
    <View style={[styles.row, { borderBottomColor: hairline }]}>
      <View style={styles.texts}>
        {typeof tag !== "string" ? (
          tag
        ) : tag ? (
          <DefaultText kind="small" style={{ color: note }}>
            {tag}
          </DefaultText>
        ) : null}
        {isPlain ? (
          <DefaultText style={{ color: text }}>{title}</DefaultText>
        ) : (
          <LookupText text={title} languageCode={languageCode} style={{ color: text }} />
        )}
        {def ? (
          <LookupText kind="translation" text={def} word={word} style={{ color: secondaryText }} />
        ) : null}
        {children}
      </View>
      <Touchable
        aria-label={`${isAdd ? savedLabel : addWord}: ${title}`}
        disabled={!change || isBusy}
        style={styles.button}
        onPress={press}
      >
        {isBusy ? (
          <LoadingLines size={18} />
        ) : (
          <Feather
            name={isAdd ? "check-circle" : "plus-circle"}
            size={22}
            color={isAdd ? success : accentText}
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
