import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { EarlierText } from "../ClipboardHistoryDelegate";
import { formatDate } from "../formatDate";

interface Props {
  theme: Theme;
  item: EarlierText;
  index: number;
  selectItem(index: number): void;
}

export function ClipboardHistoryItem({ theme, item, index, selectItem }: Props) {
  const { text, note, hairline, quiet } = getPalette(theme);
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
        {item.text?.trim()}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { gap: 4, borderBottomWidth: StyleSheet.hairlineWidth, paddingVertical: 12 },
});
