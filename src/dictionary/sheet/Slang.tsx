/*
 * Lists the casual meanings of a word below its header, with how many people like and dislike
 * them. The entries come from the translate state, and getSaving gives the rows what they need to
 * be saved, marked with the word class "slang".
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import { ItemDef } from "../views/ItemDef";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { getSaving } from "./getSaving";
import { tabStyles } from "./tabStyles";
import { WordHeader } from "./WordHeader";

/** What the word means to those who speak it casually, and what others think of that. There are ten at most. */
export const Slang = observer(function Slang(props: DictionaryTabProps) {
  const { translateScreen } = props;
  const { note } = usePalette();
  // The outer View is one accessible element, so a screen reader says the label with its number
  // instead of a bare icon and digit.
  const count = (icon: "thumbs-up" | "thumbs-down", value: number, label: string) => (
    <View accessible aria-label={formatString(label, value)} style={styles.count}>
      <Feather name={icon} size={12} color={note} />
      <DefaultText kind="small" style={{ color: note }}>
        {value}
      </DefaultText>
    </View>
  );
  // As long as no slang has been loaded the header stands alone. The definition is the key, so two
  // entries must not share one.
  return (
    <ScrollView testID="SLANG_LIST" contentContainerStyle={tabStyles.list}>
      <WordHeader {...props} />
      {translateScreen.translateFullListState.slang?.translations.map(({ title, def, likes, dislikes }) => (
        <ItemDef key={def} tag={title} title={def} {...getSaving(props, { definition: def, pos: "slang" })}>
          <View style={styles.counts}>
            {count("thumbs-up", likes, dictionaryStrings.likes)}
            {count("thumbs-down", dislikes, dictionaryStrings.dislikes)}
          </View>
        </ItemDef>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  counts: { flexDirection: "row", gap: 12, paddingTop: 4 },
  count: { flexDirection: "row", alignItems: "center", gap: 4 },
});
