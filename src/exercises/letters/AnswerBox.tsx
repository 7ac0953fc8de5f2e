/*
 * Draws the box for one letter of the answer and reports a touch on it. It keeps no state: the
 * size, colours and whether it can be touched follow from the props. An empty box, one filled by a
 * hint and one already judged don't react.
 */
import { StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { stage } from "../stage/stage";

interface Props {
  /** The letter in it, if any. */
  value: string | undefined;
  isSmall: boolean;
  isHint: boolean;
  /** Once the answer is judged. */
  isRight: boolean | undefined;
  onPress(): void;
}

/** The place of one letter. A touch gives the letter back. */
export function AnswerBox({ value, isSmall, isHint, isRight, onPress }: Props) {
  // The box is 8 higher than wide: 26 by 34 when small, otherwise 36 by 44.
  const size = isSmall ? 26 : 36;
  const { colorTrue, colorFalse } = config.multi;
  // The verdict goes before everything else, then the hint, then whether a letter is there. A
  // hinted box that is judged right thus gets colorTrue, not the accent. Once judged, the same
  // colour fills the background.
  const borderColor =
    isRight === undefined
      ? isHint
        ? stage.accent
        : value
          ? stage.text
          : stage.secondaryText
      : isRight
        ? colorTrue
        : colorFalse;
  return (
    <Touchable
      aria-label={value ?? strings.Answer}
      disabled={!value || isHint || isRight !== undefined}
      style={[
        styles.box,
        { width: size, height: size + 8, borderColor },
        isRight === undefined ? undefined : { backgroundColor: borderColor },
      ]}
      onPress={onPress}
    >
      <DefaultText
        style={[
          styles.letter,
          { fontSize: isSmall ? 18 : 23, lineHeight: size },
          isHint && isRight === undefined ? styles.hint : undefined,
        ]}
      >
        {value ?? ""}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center", borderRadius: 8, borderWidth: 2 },
  letter: { color: stage.text, fontWeight: "700" },
  hint: { color: stage.accent },
});
