/*
 * Draws the listen button and tints it while the speaker's current key is its own. Being an
 * observer that reads the key itself, it can change its look without its parent rendering again.
 */
import { observer } from "mobx-react-lite";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { termStrings } from "../termStrings";

interface Props {
  testID?: string;
  speaker: TermSpeaker;
  /**
   * Must be the key under which onPress starts the speech.
   */
  speakKey: string;
  onPress(): void;
}

/** Says something, and shows it while it does. */
export const TermDetailPronunciation = observer(function TermDetailPronunciation(props: Props) {
  const { testID, speaker, speakKey, onPress } = props;
  return (
    <IconButton
      testID={testID}
      icon="volume-2"
      kind={speaker.keySpeak.get() === speakKey ? "tinted" : "plain"}
      label={termStrings.listen}
      onPress={onPress}
    />
  );
});
