import { observer } from "mobx-react-lite";
import { Button } from "@/ui-framework/controls/Button";
import { speakStrings } from "../speakStrings";
import type { SpeechEngine } from "../speech/SpeechEngine";

interface Props {
  engine: SpeechEngine;
}

/** Plays what the learner has just said, if it was recorded. */
export const CompareButton = observer(function CompareButton({ engine }: Props) {
  return engine.hasRecording ? (
    <Button
      testID="PLAY_MINE_BTN"
      kind="text"
      icon="headphones"
      text={speakStrings.playMine}
      onPress={engine.playAgain}
    />
  ) : null;
});
