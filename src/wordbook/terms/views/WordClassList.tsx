import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { WordClass } from "@/core/enums/WordClass";
import { DefaultText } from "@/ui-framework/controls/DefaultText";

interface Props {
  wordClasses: readonly string[];
  /** They were typed by a learner, and are shown as they are. */
  isUsingCustomWordClasses: boolean;
  noBorder?: boolean;
}

function getBadge(value: string, isCustom: boolean) {
  const { map } = config.customWordClass;
  const custom = { abbr: value, ...((Object.hasOwn(map, value) && map[value]) || map.other) };
  const builtIn = config.builtInWordClass.map;
  // "n" has the colours of a noun, too.
  if (isCustom) return Object.values(builtIn).find(({ abbr }) => abbr === value) ?? custom;
  return builtIn[value as WordClass] ?? custom;
}

/** The word classes of a definition as coloured badges. */
export function WordClassList({ wordClasses, isUsingCustomWordClasses, noBorder }: Props) {
  return [...new Set(wordClasses)].map((value) => {
    const { abbr, backgroundColor, borderColor, textColor } = getBadge(value, isUsingCustomWordClasses);
    const borderWidth = noBorder ? 0 : StyleSheet.hairlineWidth;
    return (
      <View
        key={value}
        testID={`WORD_CLASS_BY_VALUE_${value}`}
        style={[styles.badge, { backgroundColor, borderColor, borderWidth }]}
      >
        <DefaultText kind="small" style={{ color: textColor }}>
          {abbr}
        </DefaultText>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  badge: { borderRadius: 6, paddingHorizontal: 8, paddingVertical: 2, alignItems: "center" },
});
