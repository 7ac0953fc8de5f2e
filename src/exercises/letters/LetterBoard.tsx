import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Button } from "@/ui-framework/controls/Button";
import { gameViewStrings } from "../stage/gameViewStrings";
import { HintPointsHeader } from "../stage/HintPointsHeader";
import { RightAnswer } from "../stage/RightAnswer";
import { AnswerSlots } from "./AnswerSlots";
import type { BuiltTerm } from "./BuiltTerm";
import { KeyboardBox } from "./KeyboardBox";
import type { ObservableWordConstructorGameState } from "./ObservableWordConstructorGameState";
import type { WordConstructorDelegate } from "./WordConstructorDelegate";

interface Props {
  gameState: ObservableWordConstructorGameState<BuiltTerm>;
  letters: WordConstructorDelegate;
  onSubmit(): void;
}

/** Where a term is built from its letters. */
export const LetterBoard = observer(function LetterBoard({ gameState, letters, onSubmit }: Props) {
  const { currentQuestion, words, slots, checking, showCorrectAnswer, isComplete } = gameState;
  const { onSelectChoice, onRemoveSelectChoice, onChooseHint, hintsLeft } = letters;
  return (
    <View style={styles.board}>
      <AnswerSlots gameState={gameState} onRemoveSelectChoice={onRemoveSelectChoice} />
      {showCorrectAnswer ? (
        <RightAnswer text={currentQuestion?.vocabularyTerm ?? ""} />
      ) : (
        <View style={styles.keys}>
          {words.map((value, key) => (
            <KeyboardBox
              // biome-ignore lint/suspicious/noArrayIndexKey: the same letter may come twice
              key={key}
              testID={`LETTER_${value}`}
              value={value}
              isSelect={slots.includes(key)}
              disabled={checking}
              onPress={() => onSelectChoice(key)}
            />
          ))}
        </View>
      )}
      <View style={styles.row}>
        <HintPointsHeader hint={hintsLeft} disabled={checking} chooseHint={onChooseHint} />
        <Button
          testID="SUBMIT_BTN"
          size={ButtonSize.X_LARGE}
          text={gameViewStrings.check}
          disabled={!isComplete || checking}
          style={styles.submit}
          onPress={onSubmit}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  board: { gap: 20 },
  // Six of them fit on the smallest phone.
  keys: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 4 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  submit: { flex: 1 },
});
