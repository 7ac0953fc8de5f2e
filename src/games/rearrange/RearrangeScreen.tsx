/*
 * Joins the logic of the rearranging game with its view and registers the parameters of its
 * screen. The view draws the answer on top and the stock below it, both from `currentAnswerOrder`.
 * Presses go to the rearrange delegate, which changes that order, and the check button goes to the
 * screen's delegate. While an answer is being checked, pieces, hints and the check button are all
 * disabled.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { isRightToLeft } from "@/core/text/isRightToLeft";
import { corners } from "@/core/theme/measures";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { HintPointsHeader } from "@/exercises/stage/HintPointsHeader";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { stage } from "@/exercises/stage/stage";
import { gameStrings } from "@/state/games/gameStrings";
import { Button } from "@/ui-framework/controls/Button";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { QuestionCard } from "../framework/views/QuestionCard";
import { RearrangeItem } from "./RearrangeItem";
import { rearrangeGame } from "./RearrangeScreenDelegate";

/**
 * Adds this screen to the shared parameter map, so that opening it is type-checked against
 * `SkillGameParams`.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REARRANGE_GAME]: SkillGameParams;
  }
}

export const RearrangeScreenContainer = defineSkillGame({
  ...rearrangeGame,
  settingsScreen: ScreenName.GAME_DETAIL_SETTINGS_SCREEN,
  // `currentAnswerOrder` holds indexes into `randomAnswers` and not texts, so a word that comes
  // twice stays two pieces. With the stock "be", "to" the order [1, 0] reads "to be". A placed
  // piece is therefore taken back by its place in the answer, while a stock piece is added by its
  // index.
  playView: ({ screen: { gameState }, delegate, layout }) => {
    // `showCorrectAnswer` puts the full text where the stock was, and `isComplete` is needed
    // before the check button can be pressed.
    const { currentQuestion, currentAnswerOrder, checking, showCorrectAnswer, isComplete } = gameState;
    // The functions are taken off their object here, so they have to work without `this`.
    // `hintsLeft` is the number at the time of this render.
    const { onPressQuestion, onPressAnswer, showHint, hintsLeft } = delegate.rearrangeDelegate;
    // Without a question there is nothing to draw, and the lines below rely on one.
    if (!currentQuestion) return null;
    const { randomAnswers, correctAnswers, meaning, transcript } = currentQuestion;
    // Letters joined without spaces give the transcript again, while words don't: "to" and "be"
    // make "tobe", not "to be". This picks the label for building a word or for ordering a
    // sentence.
    const isOneWord = correctAnswers.join("") === transcript;
    return (
      <QuestionHalves
        layout={layout}
        showsEnd={layout.width < layout.height}
        summary={meaning}
        clips={delegate.termClipDelegate}
        question={
          <QuestionCard
            label={isOneWord ? gameStrings.constructorDesc : gameStrings.rearrangeDesc}
            text={meaning}
            onListen={delegate.speakContext}
          />
        }
        answer={
          <>
            <View
              testID="ANSWER_ORDER"
              style={[styles.pieces, styles.answer, isRightToLeft(transcript) ? styles.fromRight : undefined]}
            >
              {currentAnswerOrder.map((index, place) => (
                <RearrangeItem
                  key={index}
                  testID={`PLACED_${randomAnswers[index]}`}
                  text={randomAnswers[index] ?? ""}
                  isRight={checking ? gameState.isPlaceCorrect(place) : undefined}
                  disabled={checking}
                  onPress={() => onPressAnswer(place)}
                />
              ))}
            </View>
            {showCorrectAnswer ? (
              <RightAnswer text={transcript} />
            ) : (
              <View style={styles.pieces}>
                {randomAnswers.map((text, index) => (
                  <RearrangeItem
                    // biome-ignore lint/suspicious/noArrayIndexKey: a word may come twice in a sentence
                    key={index}
                    testID={`PIECE_${text}`}
                    text={text}
                    isTaken={currentAnswerOrder.includes(index)}
                    disabled={checking}
                    onPress={() => onPressQuestion(index)}
                  />
                ))}
              </View>
            )}
          </>
        }
        footer={
          <View style={styles.row}>
            <HintPointsHeader hint={hintsLeft} disabled={checking} chooseHint={showHint} />
            <Button
              testID="CHECK_BTN"
              size={ButtonSize.X_LARGE}
              text={gameViewStrings.check}
              disabled={!isComplete || checking}
              style={styles.check}
              onPress={delegate.check}
            />
          </View>
        }
      />
    );
  },
});

/**
 * `minHeight` keeps the answer box visible while it is still empty, and `fromRight` lets the first
 * placed piece stand at the right for scripts that run that way.
 */
const styles = StyleSheet.create({
  pieces: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
  answer: {
    minHeight: 64,
    padding: 8,
    borderWidth: 2,
    borderStyle: "dashed",
    borderColor: stage.control,
    borderRadius: corners.card,
  },
  fromRight: { flexDirection: "row-reverse" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  check: { flex: 1 },
});
