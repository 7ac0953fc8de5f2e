import { Pressable, StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { dictionaryStrings } from "../dictionaryStrings";
import type { PopupColors } from "./initThemeStyle";

interface Props {
  colors: PopupColors;
  count: number;
  index: number;
  /** Of the row in which the dots stand, as far as it is free. */
  room: number;
  select(index: number): void;
}

/** Each can be touched as far as its neighbour. */
const DOT = 24;

/** A dot for each page, which leads there. Where they have no room, only those near the current one are seen. */
export function PageDots({ colors, count, index, room, select }: Props) {
  const length = Math.min(count, Math.max(Math.floor(room / DOT), 3));
  const first = Math.min(Math.max(index - length + 2, 0), count - length);
  const last = first + length - 1;
  // A smaller dot says that there are more beyond it.
  const leadsOn = (page: number) => (page === first && first > 0) || (page === last && last < count - 1);
  return (
    <View testID="MEANING_DOTS" role="tablist" style={styles.dots}>
      {Array.from({ length }, (_, place) => first + place).map((page) => (
        <Pressable
          key={page}
          testID={`MEANING_${page + 1}`}
          aria-label={formatString(dictionaryStrings.meaningOf, page + 1, count)}
          role="tab"
          aria-selected={page === index}
          style={styles.place}
          onPress={() => select(page)}
        >
          <View
            style={[
              styles.dot,
              leadsOn(page) ? styles.small : undefined,
              page === index ? styles.current : undefined,
              { backgroundColor: page === index ? colors.progressFill : colors.progressFull },
            ]}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: "row", alignItems: "center" },
  place: { width: DOT, height: 32, alignItems: "center", justifyContent: "center" },
  dot: { width: 6, height: 6, borderRadius: 3 },
  small: { transform: [{ scale: 0.6 }] },
  current: { width: 14 },
});
