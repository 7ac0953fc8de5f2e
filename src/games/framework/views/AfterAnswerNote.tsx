/*
 * Lays a full page over the game after an answer, with the card of the term and a button to go on.
 * It keeps no state: the caller decides when it is shown and which term it gets, and hears of taps
 * through the two callbacks.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { columnWidths } from "@/core/theme/measures";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { stage } from "@/exercises/stage/stage";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { Button } from "@/ui-framework/controls/Button";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import type { Layout } from "@/ui-framework/styles/Layout";
import { GameTermCard } from "./GameTermCard";

interface Props {
  layout: Layout;
  vocabulary: ObservableVocabulary | undefined;
  onSpeak(vocabulary: ObservableVocabulary): void;
  onClose(): void;
}

/** All about the term that was just asked. The game waits until it is closed. */
export const AfterAnswerNote = observer(function AfterAnswerNote(props: Props) {
  // The term may be undefined. The card is then left out, but the button stays, or the learner
  // could not get back to the game.
  const { layout, vocabulary, onSpeak, onClose } = props;
  return (
    <View testID="AFTER_ANSWER_NOTE" style={[StyleSheet.absoluteFill, styles.note]}>
      <View style={styles.card}>
        {vocabulary ? (
          <GameTermCard
            layout={layout}
            vocabulary={vocabulary}
            showsMeaning
            onSpeak={() => onSpeak(vocabulary)}
          />
        ) : null}
      </View>
      <Button
        testID="CLOSE_NOTE_BTN"
        size={ButtonSize.X_LARGE}
        text={gameViewStrings.goOn}
        onPress={onClose}
      />
      <TouchRest />
    </View>
  );
});

/**
 * The opaque ground hides the question underneath. The card takes the free height, which keeps the
 * button at the bottom.
 */
const styles = StyleSheet.create({
  note: { backgroundColor: stage.ground, gap: 16, alignItems: "stretch" },
  card: {
    flex: 1,
    width: "100%",
    maxWidth: columnWidths.reading,
    alignSelf: "center",
    justifyContent: "center",
  },
});
