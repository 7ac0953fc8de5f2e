/*
 * Shows a titled group of chips of which one is selected. It keeps no state: a press only calls
 * `onSelect`, and the mark moves once the parent passes a new `selected`.
 */
import { StyleSheet, View } from "react-native";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props<Value> {
  testID: string;
  title: string;
  /**
   * Each value serves as the React key and as the end of the chip's test id, so values have to
   * differ as text too. With the `testID` "PLACE", the value 2 gives "PLACE_2".
   */
  options: readonly (readonly [value: Value, text: string])[];
  selected: Value;
  onSelect(value: Value): void;
}

/** A setting with a few values, all in view. */
export function Choice<Value extends string | number>(props: Props<Value>) {
  const { testID, title, options, selected, onSelect } = props;
  const { secondaryText } = usePalette();
  return (
    <View role="radiogroup" aria-label={title} style={styles.choice}>
      <DefaultText kind="label" style={{ color: secondaryText }}>
        {title}
      </DefaultText>
      <View style={styles.chips}>
        {options.map(([value, text]) => (
          <Chip
            key={value}
            testID={`${testID}_${value}`}
            text={text}
            isSelected={value === selected}
            onPress={() => onSelect(value)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
