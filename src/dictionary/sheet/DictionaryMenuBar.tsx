import { StyleSheet, useWindowDimensions, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { DictionaryMenu } from "./menus";

interface Props {
  items: readonly DictionaryMenu[];
  current: DictionaryMenu;
  onSelect(alias: DictionaryMenu["alias"]): void;
}

/** What the open tab needs for its name beside its sign, and each other tab for its sign alone. */
const [NAMED, UNNAMED] = [180, 44];

/** Leads from tab to tab. Only the open one says its name. */
export function DictionaryMenuBar({ items, current, onSelect }: Props) {
  const { quiet, accentText, note, hairline } = usePalette();
  const isCrowded = useWindowDimensions().width < NAMED + UNNAMED * (items.length - 1);
  return (
    <View role="tablist" style={[styles.bar, { borderTopColor: hairline }]}>
      {items.map((item) => {
        const { alias, getName, Icon } = item;
        const isCurrent = item === current;
        return (
          <Touchable
            key={alias}
            testID={`DICTIONARY_TAB_${alias}`}
            role="tab"
            aria-label={getName()}
            aria-selected={isCurrent}
            disabled={isCurrent}
            style={[
              styles.item,
              isCurrent ? [styles.current, { backgroundColor: quiet }] : undefined,
              isCurrent && isCrowded ? styles.stacked : undefined,
            ]}
            onPress={() => onSelect(alias)}
          >
            <Icon color={isCurrent ? accentText : note} width={20} />
            {isCurrent ? (
              <DefaultText kind={isCrowded ? "tab" : "label"} style={[styles.name, { color: accentText }]}>
                {getName()}
              </DefaultText>
            ) : null}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-evenly",
    borderTopWidth: StyleSheet.hairlineWidth,
    padding: 2,
  },
  item: {
    minWidth: 44,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderRadius: 22,
  },
  current: { flexShrink: 1, paddingHorizontal: 12 },
  stacked: { flexDirection: "column", gap: 0, borderRadius: 12, paddingHorizontal: 6, paddingVertical: 4 },
  name: { flexShrink: 1, textAlign: "center" },
});
