import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  testID?: string;
  theme: Theme;
  /** What to do. */
  label: string;
  text: string;
  onListen?(): void;
  /** Below the text. */
  children?: ReactNode;
}

/** What a game asks. */
export function QuestionCard({ testID = "QUESTION", theme, label, text, onListen, children }: Props) {
  const { surface, text: color, secondaryText } = getPalette(theme);
  return (
    <View testID={testID} style={[styles.card, { backgroundColor: surface }]}>
      <DefaultText kind="label" style={{ color: secondaryText, textAlign: "center" }}>
        {label}
      </DefaultText>
      <DefaultText kind={getSize(text)} style={[styles.text, { color }]}>
        {text}
      </DefaultText>
      {onListen ? (
        <IconButton
          testID="LISTEN_BTN"
          theme={theme}
          kind="tinted"
          icon="volume-2"
          label={gameViewStrings.listen}
          onPress={onListen}
        />
      ) : null}
      {children}
    </View>
  );
}

/** Long sentences are set smaller, so that the answers stay in view. */
function getSize({ length }: string): "display" | "title" | "heading" {
  if (length > 80) return "heading";
  return length > 24 ? "title" : "display";
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 140,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    borderRadius: corners.lessonCard,
    padding: 20,
  },
  text: { textAlign: "center" },
});
