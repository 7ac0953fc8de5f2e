import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props<Value> {
  theme: Theme;
  testID: string;
  title: string;
  options: readonly (readonly [value: Value, text: string])[];
  selected: Value;
  onSelect(value: Value): void;
}

/** A setting with a few values, all in view. */
export function Choice<Value extends string | number>(props: Props<Value>) {
  const { theme, testID, title, options, selected, onSelect } = props;
  return (
    <View role="radiogroup" aria-label={title} style={styles.choice}>
      <DefaultText kind="label" style={{ color: getPalette(theme).secondaryText }}>
        {title}
      </DefaultText>
      <View style={styles.chips}>
        {options.map(([value, text]) => (
          <Chip
            key={value}
            testID={`${testID}_${value}`}
            theme={theme}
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
