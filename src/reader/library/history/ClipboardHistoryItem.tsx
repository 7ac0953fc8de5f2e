/*
 * Draws one row of the earlier texts: the date, and under it the start of the text on at most two
 * lines. A press hands back the index and not the item, so the index must be the row's place in
 * the very list the receiver looks it up in.
 */
import { StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { EarlierText } from "../ClipboardHistoryDelegate";
import { formatDate } from "../formatDate";

interface Props {
  item: EarlierText;
  index: number;
  selectItem(index: number): void;
}

/** More than two lines can hold. */
const SHOWN = 300;

/**
 * Leading blank space goes before the 300 characters are cut, so a text that opens with empty
 * lines still shows words.
 */
export function ClipboardHistoryItem({ item, index, selectItem }: Props) {
  const { text, note, hairline, quiet } = usePalette();
  return (
    <Touchable
      testID={`EARLIER_TEXT_${index}`}
      pressedColor={quiet}
      style={[styles.item, { borderBottomColor: hairline }]}
      onPress={() => selectItem(index)}
    >
      <DefaultText kind="small" style={{ color: note }}>
        {formatDate(item.createdDate)}
      </DefaultText>
      <DefaultText numberOfLines={2} style={{ color: text }}>
        {item.text?.trimStart().slice(0, SHOWN)}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { gap: 4, borderBottomWidth: StyleSheet.hairlineWidth, paddingVertical: 12 },
});
