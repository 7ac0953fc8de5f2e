/*
 * Shows the outcome of one try: the score in a circle, a note if there is one, and the text that
 * was heard. Below are the two ways on, another try or the next line. It reads all of this from
 * the speaking delegate it is given and leaves moving on to the caller, so it keeps no state of
 * its own.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StageButton } from "../../framework/views/StageButton";
import { stage } from "../../framework/views/stage";
import { ScoreCircle } from "../../speak/recorder/ScoreCircle";
import type { SpeakGameDelegate } from "../../speak/SpeakGameDelegate";
import { speakStrings } from "../../speak/speakStrings";

interface Props {
  speakGameDelegate: SpeakGameDelegate;
  /**
   * Called when the learner is content with this try. Another try goes to the speaking delegate
   * instead.
   */
  onNext(): void;
}

/** How the line was said, in the little room below the clip. */
export const SaidLine = observer(function SaidLine({ speakGameDelegate, onNext }: Props) {
  // The retry is handed to its button as a bare function, so it has to work without its object in
  // front.
  const { result, engine, tryQuestionAgain } = speakGameDelegate;
  // A new try can empty the result while this is still mounted. The check also lets the score and
  // the note be read below without further tests.
  if (!result) return null;
  return (
    <>
      <View style={styles.row}>
        <ScoreCircle theme={Theme.DARK} percent={result.score} size={72} />
        <View aria-live="polite" style={styles.texts}>
          {result.note ? (
            <DefaultText kind="name" style={styles.note}>
              {result.note.text}
            </DefaultText>
          ) : null}
          <DefaultText testID="HEARD_TEXT" kind="note" style={styles.heard}>
            {formatString(speakStrings.youSaid, engine.text)}
          </DefaultText>
        </View>
        {engine.hasRecording ? (
          <StageButton
            testID="PLAY_MINE_BTN"
            icon="headphones"
            label={speakStrings.playMine}
            isRound
            onPress={engine.playAgain}
          />
        ) : null}
      </View>
      <View style={styles.row}>
        <Button
          testID="TRY_AGAIN_BTN"
          theme={Theme.DARK}
          kind="tinted"
          size={ButtonSize.X_LARGE}
          style={styles.button}
          text={strings.tryAgain}
          onPress={tryQuestionAgain}
        />
        <Button
          testID="NEXT_BTN"
          theme={Theme.DARK}
          size={ButtonSize.X_LARGE}
          style={styles.button}
          text={strings.Next}
          onPress={onNext}
        />
      </View>
    </>
  );
});

/**
 * The texts take the room between the circle and the headphones button, so long ones wrap and
 * don't push that button out. Both buttons of the lower row share its width equally.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 2 },
  note: { color: stage.text },
  heard: { color: stage.secondaryText },
  button: { flex: 1 },
});
