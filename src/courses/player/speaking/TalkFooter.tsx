/*
 * Draws what belongs under the conversation: a hint before the answer, or a button that opens the
 * sample afterwards. Either may be missing, in which case nothing is drawn. The sample is built
 * here but shown by the delegate in a dialog, and its sound comes from the player's shared
 * speaker.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import type { SpeakFreeStyleDelegate } from "./SpeakFreeStyleDelegate";

/**
 * The speaker is needed only for its state; playing is left to onSpeak.
 */
interface Props {
  text: string;
  speaker: GameSpeaker;
  onSpeak(): void;
}

/** What one could have said, to read and to hear. */
const SampleAnswer = observer(function SampleAnswer({ text, speaker, onSpeak }: Props) {
  const palette = usePalette();
  // Any speech of the shared speaker makes the icon active, not the sample alone.
  const isActive = speaker.speakState.get() === ActivityState.ACTIVE;
  return (
    <View style={sampleAnswerStyles.row}>
      <DefaultText style={[sampleAnswerStyles.text, { color: palette.text }]}>{text}</DefaultText>
      <SoundIcon isActive={isActive} onPress={onSpeak} />
    </View>
  );
});

const sampleAnswerStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  text: { flex: 1 },
});

/** Helps to answer, once the bot has finished; and after the answer shows what one could have said. */
export const TalkFooter = observer(function TalkFooter(props: QuestionViewProps<SpeakFreeStyleDelegate>) {
  const { delegate, player } = props;
  const { question, isAnswered, conversation, seeSampleAnswer, speakSample } = delegate;
  // A turn may lack either text. The empty defaults let the conditions below treat a missing one
  // and an empty one alike.
  const { text = "", hint = "" } = question ?? {};
  // After the answer the hint is no longer considered: a turn with a hint but no sample text then
  // shows nothing.
  if (isAnswered)
    return text ? (
      <Button
        testID="SAMPLE_ANSWER_BTN"
        kind="text"
        text={strings.Sample_answer}
        onPress={() =>
          seeSampleAnswer(<SampleAnswer text={text} speaker={player.speaker} onSpeak={speakSample} />)
        }
      />
    ) : null;
  // A messId holds the hint back, so the learner doesn't see help before the line it belongs to.
  if (!hint || conversation.messId) return null;
  return (
    <View testID="HINT" style={styles.hint}>
      <DefaultText style={styles.text}>{`${strings.Hint}: ${hint}`}</DefaultText>
    </View>
  );
});

const styles = StyleSheet.create({
  hint: {
    alignSelf: "center",
    borderRadius: corners.field,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: stage.control,
  },
  text: { color: stage.secondaryText },
});
