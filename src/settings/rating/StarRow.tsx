/*
 * Draws five touchable stars as a radio group and reports the pressed one through onChange. It
 * keeps no value of its own, so the filling changes only when the caller passes a new one.
 */
import Ionicons from "@expo/vector-icons/Ionicons";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  /** 1 to 5; anything else fills no star. */
  value: number;
  onChange(value: number): void;
}

/**
 * With a value of 3, stars 1 to 3 are filled, but only star 3 counts as checked, as a radio group
 * has one choice. A value of -1 fills and checks none.
 */
export function StarRow({ theme, value, onChange }: Props) {
  return (
    <View role="radiogroup" style={styles.row}>
      {[1, 2, 3, 4, 5].map((star) => (
        <Touchable
          key={star}
          testID={`STAR_${star}`}
          role="radio"
          aria-checked={star === value}
          aria-label={`${star} / 5`}
          shrinks
          style={styles.star}
          onPress={() => onChange(star)}
        >
          <Ionicons
            name={star <= value ? "star" : "star-outline"}
            size={40}
            color={star <= value ? config.styles.warningSmooth : getPalette(theme).note}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: 4 },
  star: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
});
