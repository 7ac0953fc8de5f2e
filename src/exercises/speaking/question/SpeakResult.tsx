import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StageButton } from "../../stage/StageButton";
import { stage } from "../../stage/stage";
import type { PronunciationMap } from "../getPronunFromMap";
import { CompareButton } from "../recorder/CompareButton";
import { ScoreCircle } from "../recorder/ScoreCircle";
import type { SpokenResult } from "../SpeakingQuestion";
import { LOW_SCREEN } from "../speakingConstants";
import { speakStrings } from "../speakStrings";
import type { SpeechEngine } from "../speech/SpeechEngine";
import { HeardWords } from "./HeardWords";

const { joy, happy, listening, studying, look, reading, sad, sleep, wink, surprised } = tovi;

/** In the order of the notes' icon types. */
const emoji = [joy, happy, listening, studying, look, reading, sad, sleep, wink, surprised];

/** The picture of a note by its icon type, as "iconType2". */
const getSpeakEmoji = (iconType: string): PictureSource | undefined =>
  iconType ? (emoji[Number(/^iconType(\d+)$/.exec(iconType)?.[1]) - 1] ?? joy) : undefined;

interface Props {
  result: SpokenResult;
  engine: SpeechEngine;
  /** Shown above the words that were heard. */
  pronunciations?: PronunciationMap;
  /** Below a video, where room is short. */
  isCompact?: boolean;
}

/** How a try went. */
export function SpeakResult({ result, engine, pronunciations, isCompact }: Props) {
  const { score, gameTitle, textFromSpeech, note } = result;
  const isLow = useWindowDimensions().height < LOW_SCREEN;
  const heard = textFromSpeech ? <HeardWords text={textFromSpeech} pronunciations={pronunciations} /> : null;
  const emoji = getSpeakEmoji(note?.icon ?? "");
  return (
    <View aria-live="polite" style={styles.box}>
      <View style={styles.score}>
        <ScoreCircle percent={score} size={isCompact ? 64 : isLow ? 76 : 96} />
        <View style={styles.texts}>
          <DefaultText testID="SPEAK_TITLE" kind="heading" style={styles.title}>
            {gameTitle}
          </DefaultText>
          {note ? <DefaultText style={styles.note}>{note.text}</DefaultText> : null}
        </View>
        {emoji ? <Picture source={emoji} width={isLow ? 44 : 64} /> : null}
        {isCompact && engine.hasRecording ? (
          <StageButton
            testID="PLAY_MINE_BTN"
            icon="headphones"
            label={speakStrings.playMine}
            isRound
            onPress={engine.playAgain}
          />
        ) : null}
      </View>
      {isCompact ? <ScrollView style={styles.heard}>{heard}</ScrollView> : heard}
      {isCompact ? null : <CompareButton engine={engine} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 8 },
  score: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flexShrink: 1, gap: 2 },
  heard: { flexGrow: 0, maxHeight: 48, alignSelf: "stretch" },
  title: { color: stage.text },
  note: { color: stage.secondaryText },
});
