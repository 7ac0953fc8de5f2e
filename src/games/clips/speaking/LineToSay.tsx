/*
 * Shows the line to be said with its translation, a button to hear it and, where pronunciations
 * are known, one to show them. It observes the speaking question, so words, pronunciations and the
 * hear button change with the try. A touched word goes to the look-up delegate together with the
 * line's index and the place of the touch.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { cutWords } from "@/core/text/cutWords";
import { corners } from "@/core/theme/measures";
import { SpokenWords } from "@/exercises/speaking/question/SpokenWords";
import { STATUS } from "@/exercises/speaking/speakingConstants";
import { speakStrings } from "@/exercises/speaking/speakStrings";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { clipStrings } from "../clipStrings";
import type { SpeakingVideoGameScreenDelegate } from "./SpeakingVideoGameScreenDelegate";

interface Props {
  text: string;
  /**
   * May be empty, and then no room is taken for it.
   */
  translation: string;
  delegate: SpeakingVideoGameScreenDelegate;
}

/** Keeps the look-up card off the word that was touched. */
const GAP = 24;

/** The line with all that helps to say it. Every word can be looked up. */
export const LineToSay = observer(function LineToSay({ text, translation, delegate }: Props) {
  // The pronunciation map can be empty. Its button is left out then, as it would have nothing to
  // show.
  const { result, showPronun, pronunsMap, togglePronun, engine } = delegate.speakingQuestion;
  return (
    <View style={styles.card}>
      <SpokenWords
        text={text}
        words={result?.words}
        pronunciations={showPronun ? pronunsMap : undefined}
        onWord={(piece, { nativeEvent: { pageX, pageY } }) => {
          // A touched piece may hold no word at all, and such a touch does nothing.
          const word = cutWords(piece)[0]?.word;
          if (!word) return;
          // The event gives a point, not the outline of the word, so a square is drawn around it.
          // A touch at 100 across and 200 down gives left 76, right 124, top 176 and bottom 224.
          const box = { top: pageY - GAP, bottom: pageY + GAP, left: pageX - GAP, right: pageX + GAP };
          // The same box stands for the word and for its line, since the touch is all that is
          // known of either.
          const place = { line: box, word: box };
          delegate.tools.lookupDelegate.lookUp(word, delegate.lineIndex, text.indexOf(word), place);
        }}
      />
      {translation ? (
        <DefaultText kind="translation" style={styles.translation}>
          {translation}
        </DefaultText>
      ) : null}
      <View style={styles.buttons}>
        <StageButton
          testID="SPEAK_LINE_BTN"
          icon="volume-2"
          label={clipStrings.hearVoice}
          // The microphone would take it for the learner's.
          disabled={engine.status === STATUS.recording}
          onPress={() => delegate.onSpeak(text)}
        />
        {Object.keys(pronunsMap).length > 0 ? (
          <StageButton
            testID="PRONUNCIATION_BTN"
            icon="type"
            label={speakStrings.showPronunciation}
            isActive={showPronun}
            onPress={togglePronun}
          />
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 8,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: 4,
    borderRadius: corners.card,
    backgroundColor: stage.control,
  },
  translation: { color: stage.secondaryText, textAlign: "center" },
  buttons: { flexDirection: "row", justifyContent: "center", gap: 12 },
});
