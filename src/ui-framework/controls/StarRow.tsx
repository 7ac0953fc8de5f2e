/*
 * Shows five stars and reports the one that is pressed. It keeps no state: a press only calls
 * `onChange`, and the stars change once the owner passes the new value. The look and the spoken
 * state differ: stars up to the value are filled, but only the star equal to it is checked. With a
 * value of 3, stars 1 to 3 are filled and star 3 alone is checked.
 */
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { TOUCH_TARGET } from "@/core/theme/measures";
import { paint } from "../styles/paint";
import { controlStrings } from "./controlStrings";
import { Sign } from "./Sign";
import { Touchable } from "./Touchable";

/**
 * These numbers go to `onChange` and end the test ids, as in `STAR_3`.
 */
const STARS = [1, 2, 3, 4, 5];

interface Props {
  /** 1 to 5; anything else fills no star. */
  value: number;
  /**
   * Of the drawn sign. The place to press adds 6 points of padding and is at least `TOUCH_TARGET`
   * wide and high.
   */
  size: number;
  /** Of the stars that are not given. Yellow outlines can be seen only on a dark ground. */
  emptyColor?: string;
  onChange(value: number): void;
}

/** Five stars to give. */
export function StarRow({ value, size, emptyColor = paint.marker, onChange }: Props) {
  return (
    <View role="radiogroup" style={styles.row}>
      {STARS.map((star) => (
        <Touchable
          key={star}
          testID={`STAR_${star}`}
          role="radio"
          aria-checked={star === value}
          aria-label={formatString(controlStrings.stars, star)}
          shrinks
          style={styles.star}
          onPress={() => onChange(star)}
        >
          <Sign
            name={star <= value ? "star" : "star-outline"}
            size={size}
            color={star <= value ? paint.marker : emptyColor}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center" },
  star: {
    minWidth: TOUCH_TARGET,
    minHeight: TOUCH_TARGET,
    padding: 6,
    alignItems: "center",
    justifyContent: "center",
  },
});
