import { StyleSheet, type TextStyle } from "react-native";
import { usePalette } from "../styles/ThemeContext";
import { DefaultText } from "./DefaultText";

interface Props {
  testID?: string;
  text: string;
  /** Its colours, where it stands on a ground that the learner has chosen. */
  style?: Pick<TextStyle, "backgroundColor" | "color">;
}

/** A grey chip that says what kind of thing stands beside it, such as the class of a word. */
export function Tag({ testID, text, style }: Props) {
  const { quiet, secondaryText } = usePalette();
  return (
    <DefaultText
      testID={testID}
      kind="small"
      style={[styles.tag, { backgroundColor: quiet, color: secondaryText }, style]}
    >
      {text}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: "flex-start",
    borderRadius: 6,
    overflow: "hidden",
    paddingHorizontal: 8,
    paddingVertical: 2,
  },
});
