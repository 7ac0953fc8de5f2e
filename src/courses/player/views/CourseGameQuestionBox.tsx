/*
 * Draws a question from its prompt: each part that is filled in gets its own view, in a fixed
 * order from the clip down to the sound, and a prompt with nothing to draw gives no box. The
 * player supplies what the prompt lacks, such as cached translations, word lookup, clips and the
 * speaker. Its aids decide whether the text appears in the original or translated. As observers,
 * the components redraw when the speaker's state or the aids change.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { LookupRequest } from "@/core/store/ObservablePopupLookupStore";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { onPaper } from "@/exercises/stage/onPaper";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { VideoBox } from "../clips/VideoBox";
import { getRecording } from "../list/getRecording";
import type { QuestionPrompt } from "../list/QuestionPrompt";
import { playerStrings } from "../playerStrings";
import type { QuestionPlayer } from "../QuestionPlayer";
import { RichText } from "../rich/RichText";
import { isLow } from "./isLow";
import { QuestionContext } from "./QuestionContext";
import { QuestionSound } from "./QuestionSound";

interface QuestionMultiAudioProps {
  /**
   * The text is React key, label and spoken term at once, so no two entries may share it.
   */
  pronuns: readonly { text: string; audio: string }[];
  speaker: GameSpeaker;
  /** Of each speaker. */
  size: number;
}

/** Recordings to tell apart. Only one is heard at a time. */
const QuestionMultiAudio = observer(function QuestionMultiAudio({
  pronuns,
  speaker,
  size,
}: QuestionMultiAudioProps) {
  const palette = usePalette();
  // Holds the last button pressed, even after its sound has ended, so it means something only
  // together with isSpeaking. It is -1 before the first press.
  const [curSpeakIndex, setCurSpeakIndex] = useState(-1);
  // True for any speech of this speaker, also when it was started elsewhere. With curSpeakIndex
  // still at -1, all the buttons are then disabled.
  const isSpeaking = speaker.speakState.get() === ActivityState.ACTIVE;
  return (
    <View style={styles.rows}>
      {pronuns.map(({ text, audio }, index) => (
        <View key={text} style={styles.row}>
          <IconButton
            kind={isSpeaking && index === curSpeakIndex ? "stage" : "tinted"}
            size={size}
            icon="volume-2"
            label={text}
            disabled={isSpeaking && index !== curSpeakIndex}
            onPress={() => {
              // The button being heard stays enabled to keep its look, so a second press on it has
              // to be ignored here.
              if (isSpeaking) return;
              setCurSpeakIndex(index);
              speaker.speakTerm({ vocabularyTerm: text, audio_f: getRecording(audio) });
            }}
          />
          <DefaultText style={{ color: palette.text }}>{text.toUpperCase()}</DefaultText>
        </View>
      ))}
    </View>
  );
});

interface Props {
  layout: Layout;
  prompt: QuestionPrompt;
  player: QuestionPlayer;
}

/**
 * The image height is fixed, while video and context are upper limits and speaker is the size of a
 * button. In a low layout the box has no minimum height and shrinks to its content.
 */
const MEASURES = {
  usual: { minHeight: 200, padding: 20, gap: 12, image: 160, video: 220, context: 160, speaker: 64 },
  low: { minHeight: 0, padding: 10, gap: 4, image: 80, video: 112, context: 104, speaker: 48 },
};

/** What a lesson asks: a text or a sentence, a picture, a video, or something to listen to. */
export const CourseGameQuestionBox = onPaper(
  observer(function CourseGameQuestionBox(props: Props) {
    const { layout, prompt, player } = props;
    const { text, word, context, image, clip, pronun, showsMeaning, isHeard, spoken, pronuns } = prompt;
    const { aids, showGlobalTrans: lookUp } = player;
    const { surface, text: color, secondaryText } = usePalette();
    // What is left in heights are the sizes of the single parts; the other three style the box
    // itself.
    const { minHeight, padding, gap, ...heights } = MEASURES[isLow(layout) ? "low" : "usual"];
    // The prompt's own translation goes before the cached one. Without a text this stays empty,
    // and so there is no translate button even if the prompt has a translation.
    const translation = text && (prompt.translation || player.getTransTextCache(text));
    // showTrans outlives the question, so it can be on where there is no translation; the original
    // is shown then.
    const isTranslated = aids.showTrans && Boolean(translation);
    const question = isTranslated ? translation : text;
    // Adds the translation of the whole text to every lookup. Where only a sentence is shown,
    // translation is empty and the prompt's own is used. The result is undefined if the player
    // offers no lookup, and the words of the sentence then get no press handler.
    const showGlobalTrans =
      lookUp &&
      ((request: LookupRequest) => lookUp({ ...request, translation: translation || prompt.translation }));
    const meaning = showsMeaning ? player.getTransTextCache(word) : "";
    // Tests the resolved meaning and question, so an empty translation counts as nothing to show.
    // Hooks have to stay above this return, as React needs the same ones on every render.
    if (!(clip || image || meaning || question || context || pronun || pronuns.length > 0 || isHeard))
      return null;
    // Any run of underscores in the question becomes a gap of five, so "a __ b" turns into "a
    // _____ b". The lookahead spares those inside a tag, where a closing angle bracket follows
    // with no opening one between. The limit of 80 characters counts the tags too. A translated
    // question gets no lookup, while the sentence keeps its own. isChecking is what uncovers the
    // hidden word.
    return (
      <View style={styles.frame}>
        <View testID="QUESTION" style={[styles.box, { backgroundColor: surface, minHeight, padding, gap }]}>
          {clip ? <VideoBox clip={clip} delegate={player.clips} plays maxHeight={heights.video} /> : null}
          {image ? (
            <FallbackImage
              testID="QUESTION_IMAGE"
              uri={image}
              resizeMode="contain"
              style={[styles.image, { height: heights.image }]}
            />
          ) : null}
          {meaning ? (
            <DefaultText kind="title" style={[styles.text, { color }]}>
              {meaning}
            </DefaultText>
          ) : null}
          {question ? (
            <RichText
              html={question.replace(/_+(?![^<]*>)/g, "_____")}
              kind={isLow(layout) ? "listTitle" : question.length > 80 ? "heading" : "title"}
              color={color}
              isCentred
              showGlobalTrans={isTranslated ? undefined : showGlobalTrans}
            />
          ) : null}
          {context ? (
            <QuestionContext
              context={context}
              isAnswered={player.isChecking}
              color={color}
              maxHeight={heights.context}
              showGlobalTrans={showGlobalTrans}
            />
          ) : null}
          {pronun ? (
            <Phonetics text={pronun} kind="title" style={[styles.text, { color: secondaryText }]} />
          ) : null}
          {pronuns.length > 0 ? (
            <QuestionMultiAudio pronuns={pronuns} speaker={player.speaker} size={heights.speaker} />
          ) : null}
          {isHeard ? <QuestionSound spoken={spoken} player={player} size={heights.speaker} /> : null}
          {translation ? (
            <Button
              testID="TRANSLATE_BTN"
              kind="text"
              size={ButtonSize.NORMAL}
              icon="globe"
              text={isTranslated ? playerStrings.showOriginal : strings.Translate}
              onPress={aids.transQuestionText}
            />
          ) : null}
        </View>
      </View>
    );
  }),
);

/**
 * The width of the image follows from its height by the 4:3 ratio: 160 gives about 213, and 80 in
 * a low layout about 107.
 */
const styles = StyleSheet.create({
  rows: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: 24, rowGap: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  frame: { flexGrow: 1, justifyContent: "center" },
  box: { alignItems: "center", justifyContent: "center", borderRadius: corners.lessonCard },
  text: { textAlign: "center" },
  image: { aspectRatio: 4 / 3, borderRadius: corners.field },
});
