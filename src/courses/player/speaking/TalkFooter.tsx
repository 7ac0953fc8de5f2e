import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { SampleAnswer } from "./SampleAnswer";
import type { SpeakFreeStyleDelegate } from "./SpeakFreeStyleDelegate";

/** Helps to answer, once the bot has finished; and after the answer shows what one could have said. */
export const TalkFooter = observer(function TalkFooter(props: QuestionViewProps<SpeakFreeStyleDelegate>) {
  const { delegate, player } = props;
  const { question, isAnswered, conversation, seeSampleAnswer, speakSample } = delegate;
  const { text = "", hint = "" } = question ?? {};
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
