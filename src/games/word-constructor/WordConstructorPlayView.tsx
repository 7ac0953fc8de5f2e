import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { Button } from "@/ui-framework/controls/Button";
import type { PlayViewProps } from "../framework/play/defineSkillGame";
import { ClueCard } from "../framework/views/ClueCard";
import { gameViewStrings } from "../framework/views/gameViewStrings";
import { HintButton } from "../framework/views/HintButton";
import { QuestionHalves } from "../framework/views/QuestionHalves";
import { RightAnswer } from "../framework/views/RightAnswer";
import { AnswerSlots } from "./AnswerSlots";
import { KeyboardBox } from "./KeyboardBox";
import type { WordConstructorScreenDelegate, WordConstructorScreenModel } from "./WordConstructorScreenDelegate";

export const WordConstructorPlayView = observer(function WordConstructorPlayView(
  props: PlayViewProps<WordConstructorScreenModel, WordConstructorScreenDelegate>,
) {
  const { screen, delegate, theme, layout } = props;
  const { gameState } = screen;
  const { currentQuestion, words, slots, checking, showCorrectAnswer, isComplete } = gameState;
  const { onSelectChoice, onRemoveSelectChoice, onChooseHint, hintsLeft } = delegate.wordConstructorDelegate;
  if (!currentQuestion) return null;
  return (
    <QuestionHalves
      layout={layout}
      question={<ClueCard theme={theme} question={currentQuestion} onListen={delegate.readQuestion} />}
      answer={
        <View style={styles.answer}>
          <AnswerSlots gameState={gameState} onRemoveSelectChoice={onRemoveSelectChoice} />
          {showCorrectAnswer ? (
            <RightAnswer text={currentQuestion.vocabularyTerm} />
          ) : (
            <View style={styles.keys}>
              {words.map((value, key) => (
                <KeyboardBox
                  // biome-ignore lint/suspicious/noArrayIndexKey: the same letter may come twice
                  key={key}
                  testID={`LETTER_${value}`}
                  theme={theme}
                  value={value}
                  isSelect={slots.includes(key)}
                  disabled={checking}
                  onPress={() => onSelectChoice(key)}
                />
              ))}
            </View>
          )}
          <HintButton hint={hintsLeft} disabled={checking} chooseHint={onChooseHint} />
          <Button
            testID="SUBMIT_BTN"
            theme={Theme.DARK}
            size={ButtonSize.X_LARGE}
            text={gameViewStrings.check}
            disabled={!isComplete || checking}
            onPress={delegate.onSubmit}
          />
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  answer: { gap: 20 },
  keys: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
});
