import { observer } from "mobx-react-lite";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { termStrings } from "../termStrings";

interface Props {
  testID?: string;
  /** Undefined while the app cannot speak: there is no button then. */
  speaker: TermSpeaker | undefined;
  speakKey: string;
  onPress(speaker: TermSpeaker): void;
}

/** Says something, and shows it while it does. */
export const TermDetailPronunciation = observer(function TermDetailPronunciation(props: Props) {
  const { testID, speaker, speakKey, onPress } = props;
  if (!speaker) return null;
  return (
    <IconButton
      testID={testID}
      icon="volume-2"
      kind={speaker.keySpeak.get() === speakKey ? "tinted" : "plain"}
      label={termStrings.listen}
      onPress={() => onPress(speaker)}
    />
  );
});
