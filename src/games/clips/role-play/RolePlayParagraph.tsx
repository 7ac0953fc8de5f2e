/*
 * Draws one turn as a single paragraph, its lines joined by spaces. The active turn is larger and
 * stands out from the faded others. When word results are given, the text is drawn by SpokenWords
 * instead of as plain text.
 */
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { SpokenWords } from "@/exercises/speaking/question/SpokenWords";
import type { SpokenWord } from "@/exercises/speaking/speech/SpokenWord";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";

interface Props {
  index: number;
  /**
   * The caller chooses between covered and open lines; they are shown as they come.
   */
  texts: readonly string[];
  isActive: boolean;
  /** How each word was said, just now. */
  words?: readonly SpokenWord[];
  /**
   * Leave it out for a turn that cannot be chosen.
   */
  onPress?(): void;
}

/** What one of the speakers says at a stretch. */
export function RolePlayParagraph({ index, texts, isActive, words, onPress }: Props) {
  // Without a handler the row is a plain View, so it neither reacts to touches nor presents itself
  // as a button.
  const Row = onPress ? Touchable : View;
  return (
    <Row
      testID={isActive ? "ACTIVE_TURN" : `TURN_${index}`}
      {...(onPress && { onPress })}
      style={[styles.turn, isActive ? styles.active : undefined]}
    >
      {words ? (
        <SpokenWords kind="heading" text={texts.join(" ")} words={words} pronunciations={undefined} />
      ) : (
        <DefaultText kind={isActive ? "heading" : "name"} style={styles.text}>
          {texts.join(" ")}
        </DefaultText>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  turn: {
    minHeight: 44,
    justifyContent: "center",
    opacity: 0.6,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: corners.card,
  },
  active: { opacity: 1, paddingVertical: 12, backgroundColor: stage.control },
  text: { color: stage.text },
});
