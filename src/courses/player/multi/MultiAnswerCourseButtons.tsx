/*
 * Draws the answers of a multiple-choice question or poll and passes each press on to the
 * delegate, which judges it or counts it as a vote. The answer type decides whether a choice
 * appears as text, picture or sound. The buttons observe the delegate, so its marks, missing
 * pictures and poll result redraw them. A picture that fails reports back to the delegate, and its
 * answer then falls back to text. The question view places these buttons beside the question and
 * decides whether short texts share a row.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { GameAnswerType } from "@/core/enums/GameAnswerType";
import { strings } from "@/core/strings/strings";
import { formatPercent } from "@/core/text/formatPercent";
import { fade } from "@/core/theme/changeColor";
import { Picture } from "@/core/theme/Picture";
import { AnswerButton } from "@/exercises/stage/AnswerButton";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { StageButton } from "@/exercises/stage/StageButton";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import type { QuestionPlayer } from "../QuestionPlayer";
import { CourseGameQuestionBox } from "../views/CourseGameQuestionBox";
import type { CourseMultiDelegate } from "./CourseMultiDelegate";
import type { CourseChoice } from "./createCourseMultiModel";

interface ProcessPollProps {
  /** From 0 to 100. */
  percent?: number;
  /** The learner's own answer. */
  isChosen: boolean;
}

/** The share of a poll, drawn over its answer. */
function ProcessPoll({ percent = 0, isChosen }: ProcessPollProps) {
  // The overlay covers the whole answer button but takes no touches. With a share of 0 no bar is
  // drawn, yet the percentage is still written.
  const { success, secondaryText } = usePalette();
  const [color, textColor] = isChosen ? [success, success] : [paint.orange, secondaryText];
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.area]}>
      {percent > 0 ? (
        <View style={[styles.bar, { width: `${percent}%`, backgroundColor: fade(color, 0.8) }]} />
      ) : null}
      <DefaultText kind="label" style={[styles.text, { color: textColor }]}>
        {formatPercent(percent)}
      </DefaultText>
    </View>
  );
}

interface Props {
  delegate: CourseMultiDelegate;
  player: Pick<QuestionPlayer, "speaker" | "isChecking">;
  /** Two short texts to a row, where there is no height for a row each. */
  inPairs?: boolean;
}

/** As wide as the share of a poll, which lies beside the text. */
const SHARE = 52;
/** Nobody waits longer for a picture. */
const PATIENCE = 8000;

/** The answers to choose from: texts, pictures or sounds. A text takes the place of a picture that does not load. */
export const MultiAnswerCourseButtons = observer(function MultiAnswerCourseButtons(props: Props) {
  const { delegate, player, inPairs = false } = props;
  // Reading these observables while rendering is what subscribes the component to them. Each
  // choice is addressed by its index in this array, which is also the key of marks and missing and
  // the place of its share in the poll result.
  const { choices, marks, missing, indexSelect, dataResultPoll, model } = delegate;
  const { MULTIPLE_AUDIO, MULTIPLE_IMAGE, MULTIPLE_IMAGE_AUDIO } = GameAnswerType;
  // Sound and picture are independent of each other: the type with both sets the two flags, and a
  // plain text type sets neither.
  const isHeard = model.answerType === MULTIPLE_AUDIO || model.answerType === MULTIPLE_IMAGE_AUDIO;
  const isSeen = model.answerType === MULTIPLE_IMAGE || model.answerType === MULTIPLE_IMAGE_AUDIO;
  const isGrid = isSeen || inPairs;
  // The text goes along with the recording as the term to be spoken.
  const listen = ({ text, audio }: CourseChoice) =>
    player.speaker.speakTerm({ vocabularyTerm: text, audio_f: audio });
  // Once a poll has its result, a button to go on follows the answers. Until then the learner's
  // vote alone keeps them disabled.
  return (
    <View style={isGrid ? styles.grid : styles.list}>
      {choices.map((choice, index) => {
        const { text, isCorrect, drawing, image } = choice;
        // A choice counts as a picture only while it has one that isn't known to be missing. When
        // takeMissing adds its index, this turns false and the text appears instead.
        const isPicture = isSeen && Boolean(drawing || image) && !missing.has(index);
        // For answers that are only heard, the text would give away what the sound says, so the
        // button shows its number: index 0 reads "1". A picture shows no text at all. In both
        // cases the label still names the answer by its number for screen readers.
        const hidesText = isPicture || (isHeard && !isSeen);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the answers keep their places
          <View key={index} style={[styles.row, isGrid ? styles.cell : undefined]}>
            {isHeard ? (
              <StageButton
                icon="volume-2"
                isRound
                label={gameViewStrings.listen}
                onPress={() => listen(choice)}
              />
            ) : null}
            <View style={styles.answer}>
              <AnswerButton
                testID={isCorrect ? "CORRECT_BTN" : "INCORRECT_BTN"}
                text={hidesText ? (isSeen ? "" : String(index + 1)) : text}
                label={hidesText ? `${strings.Answer} ${index + 1}` : undefined}
                mark={marks.get(index)}
                isNarrow={isPicture || inPairs}
                sideRoom={model.isPoll && !isPicture ? SHARE : 0}
                highlight={indexSelect === index ? "chosen" : undefined}
                disabled={player.isChecking || indexSelect >= 0}
                onPress={() => delegate.handleMultiSelectAnswer(index)}
              >
                {isPicture && drawing ? (
                  <Picture source={drawing} fit="cover" style={styles.image} />
                ) : isPicture && image ? (
                  <ChoicePicture uri={image} onMissing={() => delegate.takeMissing(index)} />
                ) : null}
                {dataResultPoll ? (
                  <ProcessPoll percent={dataResultPoll[index]} isChosen={indexSelect === index} />
                ) : null}
              </AnswerButton>
            </View>
          </View>
        );
      })}
      {dataResultPoll ? (
        <View>
          <Button
            testID="POLL_DONE_BTN"
            size={ButtonSize.X_LARGE}
            text={strings.Continue}
            disabled={player.isChecking}
            onPress={delegate.closePoll}
          />
          <TouchRest />
        </View>
      ) : null}
    </View>
  );
});

/** Tells when it can't be had, or lets the learner wait. */
function ChoicePicture({ uri, onMissing }: { uri: string; onMissing(): void }) {
  // The state starts as "loading" and becomes "shown" when the picture loads, or "missing" when it
  // fails or takes longer than PATIENCE.
  const [state, setState] = useState<"loading" | "shown" | "missing">("loading");
  // The parent passes a new function on each render. As an effect event it can be called in its
  // latest form without being a dependency, which would restart the timer below with every render.
  const tell = useEffectEvent(onMissing);
  useEffect(() => {
    if (state === "missing") tell();
    // Only a loading picture needs a timer. Leaving this state also runs the cleanup, so a picture
    // that arrived after 3 seconds isn't declared missing at 8.
    if (state !== "loading") return;
    const timer = setTimeout(() => setState("missing"), PATIENCE);
    return () => clearTimeout(timer);
  }, [state]);
  const fail = () => setState("missing");
  return <FallbackImage uri={uri} style={styles.image} onLoad={() => setState("shown")} onFailed={fail} />;
}

/** On a lower screen a clip would push the last answers out of view, where nobody looks for them. */
const ROOMY = 660;
/** In characters: two lines of half a row. */
const SHORT = 24;

export const MultiQuestionView = (props: QuestionViewProps<CourseMultiDelegate>) => {
  const { layout, prompt, delegate } = props;
  const { choices, model } = delegate;
  // Only an upright screen can be low here: 390 by 640 is, while 390 by 800 and 640 by 360 are
  // not.
  const isLow = layout.height > layout.width && layout.height < ROOMY;
  // Pairs save height only where a clip takes it up. A poll keeps full rows, as its shares need
  // room beside the texts, and a single text of more than 24 characters keeps all the answers in
  // rows of their own.
  const inPairs =
    isLow && prompt.clip !== undefined && !model.isPoll && choices.every(({ text }) => text.length <= SHORT);
  return (
    <QuestionHalves
      layout={layout}
      question={<CourseGameQuestionBox {...props} />}
      answer={<MultiAnswerCourseButtons {...props} inPairs={inPairs} />}
    />
  );
};

/**
 * A cell starts at 40% of the width and grows, so two fit in a row and a third wraps. A last cell
 * that is alone in its row fills it.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  grid: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  cell: { flexGrow: 1, flexBasis: "40%" },
  answer: { flex: 1 },
  image: { width: "100%", height: 96, borderRadius: 8 },
  area: { justifyContent: "center", overflow: "hidden" },
  bar: { position: "absolute", top: 0, bottom: 0, left: 0 },
  text: { alignSelf: "flex-end", paddingRight: 16 },
});
