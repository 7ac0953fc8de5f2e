/*
 * Shows the outcome of a try: score ring, emoji, remark, the words that were heard, and a button
 * to play the recording. Everything is read from the speech delegate while rendering, and the
 * observer draws it again when an observable value changes. The two buttons at the end lead either
 * back to another try, through the delegate, or on through onNext, which the parent supplies.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { stage } from "../../framework/views/stage";
import { PlayAgainButton } from "../recorder/PlayAgainButton";
import { ScoreCircle } from "../recorder/ScoreCircle";
import type { SpeakGameDelegate } from "../SpeakGameDelegate";
import { speakStrings } from "../speakStrings";
import { getSpeakEmoji } from "./getSpeakEmoji";

interface Props {
  speakGameDelegate: SpeakGameDelegate;
  /**
   * Disables both "try again" and "next", so that a question already answered can't be answered
   * twice or reopened. The playback button doesn't get it.
   */
  isLocked: boolean;
  onNext(): void;
}

/** How the last try went, and the choice between another one and the next question. */
export const SpeakResult = observer(function SpeakResult({ speakGameDelegate, isLocked, onNext }: Props) {
  // tryQuestionAgain is taken off its object and passed on as a press handler, so it must be bound
  // to the delegate; a plain method would lose its "this".
  const { result, engine, tryQuestionAgain } = speakGameDelegate;
  // There is nothing to show before the first result, nor after a new try has cleared it.
  if (!result) return null;
  const { score, note } = result;
  // A result may come without a note: the lookup then gets an empty icon name, and the picture is
  // drawn only if an emoji was found.
  const emoji = getSpeakEmoji(note?.icon ?? "");
  return (
    <View style={styles.box}>
      <View style={styles.score}>
        <ScoreCircle theme={Theme.DARK} percent={score} size={96} />
        {emoji ? <Picture source={emoji} width={72} /> : null}
      </View>
      <View aria-live="polite" style={styles.texts}>
        {note ? (
          <DefaultText kind="heading" style={styles.note}>
            {note.text}
          </DefaultText>
        ) : null}
        <DefaultText testID="HEARD_TEXT" style={styles.heard}>
          {formatString(speakStrings.youSaid, engine.text)}
        </DefaultText>
      </View>
      <PlayAgainButton theme={Theme.DARK} engine={engine} />
      <View style={styles.buttons}>
        <Button
          testID="TRY_AGAIN_BTN"
          theme={Theme.DARK}
          kind="tinted"
          size={ButtonSize.X_LARGE}
          style={styles.button}
          disabled={isLocked}
          text={strings.tryAgain}
          onPress={tryQuestionAgain}
        />
        <Button
          testID="NEXT_BTN"
          theme={Theme.DARK}
          size={ButtonSize.X_LARGE}
          style={styles.button}
          disabled={isLocked}
          text={strings.Next}
          onPress={onNext}
        />
      </View>
    </View>
  );
});

/**
 * The box centres its children, so the button row needs "stretch" to take the full width; flex 1
 * then gives each button an equal half.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 12 },
  score: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { alignItems: "center", gap: 4 },
  note: { color: stage.text, textAlign: "center" },
  heard: { color: stage.secondaryText, textAlign: "center" },
  buttons: { flexDirection: "row", gap: 12, alignSelf: "stretch" },
  button: { flex: 1 },
});
