/*
 * Puts together the answer boxes, the letter keys, the hint control and the check button for one
 * term. Touches go to the delegate, or to `onSubmit` for the check; what is drawn comes back
 * through the observed game state. While an answer is checked, keys, hints and the button are all
 * blocked, so that it can't change under the verdict. When the right answer is shown, it takes the
 * place of the keys.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { corners } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gameViewStrings } from "../stage/gameViewStrings";
import { HintPointsHeader } from "../stage/HintPointsHeader";
import { onPaper } from "../stage/onPaper";
import { RightAnswer } from "../stage/RightAnswer";
import { stage } from "../stage/stage";
import { AnswerSlots } from "./AnswerSlots";
import type { ObservableWordConstructorGameState } from "./ObservableWordConstructorGameState";
import type { WordConstructorDelegate } from "./WordConstructorDelegate";

interface KeyboardBoxProps {
  testID: string;
  value: string;
  /** Its letter is in the answer: the place stays, so that the others don't move under the finger. */
  isSelect: boolean;
  /**
   * True for all keys at once while the answer is checked; a key whose letter is in use is blocked
   * by `isSelect` anyway.
   */
  disabled: boolean;
  onPress(): void;
}

/** One letter to build with. */
const KeyboardBox = onPaper(function KeyboardBox({
  testID,
  value,
  isSelect,
  disabled,
  onPress,
}: KeyboardBoxProps) {
  const { surface, text } = usePalette();
  return (
    <Touchable
      testID={testID}
      aria-label={value}
      shrinks
      disabled={isSelect || disabled}
      style={[styles.key, isSelect ? styles.used : { backgroundColor: surface }]}
      onPress={onPress}
    >
      <DefaultText kind="heading" style={{ color: text }}>
        {isSelect ? "" : value}
      </DefaultText>
    </Touchable>
  );
});

interface Props {
  gameState: ObservableWordConstructorGameState;
  /**
   * Must belong to the same game as `gameState`: the keys and slots passed to it are places in
   * that state's lists.
   */
  letters: WordConstructorDelegate;
  onSubmit(): void;
}

/** Where a term is built from its letters. */
export const LetterBoard = observer(function LetterBoard({ gameState, letters, onSubmit }: Props) {
  // Read here, during the render, so that the observer draws again when one of them changes.
  const { currentQuestion, words, slots, checking, showCorrectAnswer, isComplete } = gameState;
  // The handlers are taken off the delegate and called on their own, so they must work without
  // `this` being set by the call.
  const { onSelectChoice, onRemoveSelectChoice, onChooseHint, hintsLeft } = letters;
  // A key is known by its place in `words`, not by its letter. With the words e, e and a slot that
  // holds 1, only the second e is blank and the first can still be chosen. The check button opens
  // once each slot holds a key, whether or not the letters are right.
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

/**
 * Six keys of 44 with five gaps of 4 take 284 in width; a larger key or gap moves the sixth to the
 * next row on narrow screens.
 */
const styles = StyleSheet.create({
  board: { gap: 20 },
  // Six of them fit on the smallest phone.
  keys: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 4 },
  key: { width: 44, height: 44, alignItems: "center", justifyContent: "center", borderRadius: corners.field },
  used: { backgroundColor: stage.control, opacity: 0.5 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  submit: { flex: 1 },
});
