import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { stage } from "../stage/stage";

interface Props {
  testID: string;
  theme: Theme;
  value: string;
  /** Its letter is in the answer: the place stays, so that the others don't move under the finger. */
  isSelect: boolean;
  disabled: boolean;
  onPress(): void;
}

/** One letter to build with. */
export function KeyboardBox({ testID, theme, value, isSelect, disabled, onPress }: Props) {
  const { surface, text } = getPalette(theme);
  return (
    <Touchable
      testID={testID}
      aria-label={value}
      shrinks
      disabled={isSelect || disabled}
      style={[styles.key, isSelect ? styles.used : { backgroundColor: surface }]}
      onPress={onPress}
    >
      <DefaultText kind="heading" style={{ color: text }}>
        {isSelect ? "" : value}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  key: { width: 44, height: 44, alignItems: "center", justifyContent: "center", borderRadius: corners.field },
  used: { backgroundColor: stage.control, opacity: 0.5 },
});
