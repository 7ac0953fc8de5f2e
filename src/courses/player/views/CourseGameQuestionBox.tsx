import { Image } from "expo-image";
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { typography } from "@/core/theme/typography";
import { ExampleText } from "@/games/framework/views/ExampleText";
import { gameViewStrings } from "@/games/framework/views/gameViewStrings";
import { Button } from "@/ui-framework/controls/Button";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { QuestionPrompt } from "../list/QuestionPrompt";
import type { QuestionPlayer } from "../QuestionPlayer";
import { QuestionMultiAudio } from "./QuestionMultiAudio";

interface Props {
  theme: Theme;
  prompt: QuestionPrompt;
  player: QuestionPlayer;
  /** What the kind adds below the question. */
  children?: ReactNode;
}

/** What a lesson asks: a text, a picture, or something to listen to. */
export const CourseGameQuestionBox = observer(function CourseGameQuestionBox(props: Props) {
  const { theme, prompt, player, children } = props;
  const { text, image, isHeard, spoken, pronuns } = prompt;
  const [showTrans, setShowTrans] = useState(false);
  const { surface, text: color } = getPalette(theme);
  const translation = prompt.translation || player.getTransTextCache(text);
  // A recording alone is all there is to go by.
  const listens = isHeard || (!text && Boolean(spoken.audio_f));
  const question = showTrans && translation ? translation : text;
  return (
    <View style={styles.frame}>
      <View testID="QUESTION" style={[styles.box, { backgroundColor: surface }]}>
        {image ? <Image source={image} contentFit="cover" style={styles.image} /> : null}
        {question && !isHeard ? (
          <ExampleText
            text={question.replace(/_+/g, "_____")}
            style={{ ...typography[question.length > 80 ? "heading" : "title"], ...styles.text, color }}
          />
        ) : null}
        {pronuns.length > 0 ? (
          <QuestionMultiAudio theme={theme} pronuns={pronuns} speaker={player.speaker} />
        ) : null}
        {listens ? (
          <IconButton
            testID="LISTEN_BTN"
            theme={theme}
            kind="tinted"
            size={64}
            icon="volume-2"
            label={gameViewStrings.listen}
            onPress={() => player.speaker.speakTerm(spoken)}
          />
        ) : null}
        {children}
        {translation && !isHeard ? (
          <Button
            testID="TRANSLATE_BTN"
            theme={theme}
            kind="text"
            size={ButtonSize.NORMAL}
            icon="globe"
            text={strings.Translate}
            onPress={() => setShowTrans(!showTrans)}
          />
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { flexGrow: 1, justifyContent: "center" },
  box: {
    minHeight: 200,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    borderRadius: corners.lessonCard,
    padding: 20,
  },
  text: { textAlign: "center" },
  image: { width: "100%", height: 160, borderRadius: corners.field },
});
