import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { dictionaryStrings } from "../dictionaryStrings";
import type { PopupColors } from "./initThemeStyle";

interface Props {
  colors: PopupColors;
  count: number;
  index: number;
  select(index: number): void;
}

const MAX_DOTS = 6;

/** Tells which page is in view. A press turns to the next, and from the last to the first. */
export function PageDots({ colors, count, index, select }: Props) {
  const length = Math.min(count, MAX_DOTS);
  const first = Math.min(Math.max(index - (MAX_DOTS - 2), 0), count - length);
  const last = first + length - 1;
  // A smaller dot says that there are more beyond it.
  const leadsOn = (page: number) => (page === first && first > 0) || (page === last && last < count - 1);
  return (
    <Touchable
      testID="NEXT_MEANING_BTN"
      aria-label={formatString(dictionaryStrings.nextMeaning, index + 1, count)}
      style={styles.dots}
      onPress={() => select((index + 1) % count)}
    >
      {Array.from({ length }, (_, place) => first + place).map((page) => (
        <View
          key={page}
          style={[
            styles.dot,
            leadsOn(page) ? styles.small : undefined,
            page === index ? styles.current : undefined,
            { backgroundColor: page === index ? colors.progressFill : colors.progressFull },
          ]}
        />
      ))}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  dots: {
    minWidth: 44,
    height: 32,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderRadius: 16,
    paddingHorizontal: 8,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  small: { transform: [{ scale: 0.6 }] },
  current: { width: 14 },
});
