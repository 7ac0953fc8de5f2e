/*
 * Draws the card in view with a dot for each card and the buttons that lead back and on. It keeps
 * no state of its own: a press calls the delegate, whose observable index changes, and the
 * observer draws again. That index also serves as the key of the card and of the touch guard, so
 * both are made anew with every step.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { Transition } from "@/ui-framework/controls/Transition";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { playerStrings } from "../playerStrings";
import { FlashCard } from "./FlashCard";
import type { FlashCardDelegate } from "./FlashCardDelegate";

interface Props {
  /** Absent on the first card. */
  back: (() => void) | undefined;
  /**
   * Absent while the player is checking, which greys out the button instead of hiding it.
   */
  next: (() => void) | undefined;
}

/** Leads through cards. */
const BackNextButtons = ({ back, next }: Props) => (
  <View style={styles.buttons}>
    <StageButton
      testID="BACK_CARD_BTN"
      icon="arrow-left"
      isRound
      label={playerStrings.previousCard}
      disabled={!back}
      onPress={back}
    />
    <Button
      testID="NEXT_CARD_BTN"
      size={ButtonSize.X_LARGE}
      text={strings.Continue}
      disabled={!next}
      style={styles.next}
      onPress={() => next?.()}
    />
  </View>
);

export const FlashCardView = observer(function FlashCardView(props: QuestionViewProps<FlashCardDelegate>) {
  const { delegate, player, layout } = props;
  // `back` and `next` are arrow properties of the delegate, so they keep their `this` when taken
  // out and passed on as handlers.
  const { card, questionsFlashCards, currentIndex, back, next } = delegate;
  // `card` is undefined when the index points past the list; nothing is drawn then, not even the
  // buttons.
  if (!card) return null;
  // Wider than high puts dots and buttons beside the card: 800 by 400 lies, while 400 by 400 still
  // stacks.
  const isLying = layout.width > layout.height;
  return (
    <View style={[styles.frame, isLying ? styles.lying : undefined]}>
      <Transition step={currentIndex} style={styles.card}>
        {/* A new card begins at its top. */}
        <FlashCard key={currentIndex} {...props} card={card} />
      </Transition>
      <View style={isLying ? styles.side : styles.ways}>
        <View style={styles.dots} importantForAccessibility="no-hide-descendants">
          {questionsFlashCards.map((_, place) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: dots have nothing but their place
              key={place}
              style={[styles.dot, place === currentIndex ? styles.current : undefined]}
            />
          ))}
        </View>
        <BackNextButtons
          back={currentIndex > 0 ? back : undefined}
          next={player.isChecking ? undefined : next}
        />
        {/* A second touch would skip a card that nobody has read. */}
        <TouchRest key={currentIndex} />
      </View>
    </View>
  );
});

/**
 * `lying` comes after `frame` in the style array, so its row direction and wider limit replace the
 * column and the reading width. The side column has a fixed width, and the card takes the rest.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: "row", alignItems: "center", gap: 12 },
  next: { flex: 1 },
  frame: { flex: 1, width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", gap: 12 },
  lying: { flexDirection: "row", alignItems: "center", maxWidth: columnWidths.wide },
  ways: { gap: 12 },
  side: { gap: 16, width: 240 },
  card: { flex: 1, maxHeight: "100%", justifyContent: "center" },
  dots: { flexDirection: "row", justifyContent: "center", gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: stage.control },
  current: { backgroundColor: stage.accent },
});
